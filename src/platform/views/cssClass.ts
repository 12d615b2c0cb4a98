const names = new Map<string, string>()
let sheet: CSSStyleSheet | null | undefined

/**
 * The class of elements that look like this. Long lists hold hundreds of icons and pictures: a browser reads a rule
 * once for all of them, but a `style` for each.
 */
export function cssClass(look: string) {
  let name = names.get(look)
  if (!name) {
    name = `look-${names.size}`
    names.set(look, name)
    sheet ??= document.head.appendChild(document.createElement('style')).sheet
    sheet?.insertRule(`.${name} { ${look} }`)
  }
  return name
}
