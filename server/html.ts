import { escapeText } from './pictures/svg'

const style = `
  * { box-sizing: border-box } body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #222; background: #fff }
  header { padding: 18px 20px; border-bottom: 1px solid #eee; font-weight: 700; letter-spacing: .06em }
  main { max-width: 720px; margin: auto; padding: 20px } h1 { font: 600 28px/1.2 Georgia, serif; margin: 8px 0 16px }
  a { color: inherit } img { width: 100%; display: block; background: #f5f3f0 }
  .grid { display: grid; margin-top: 14px; text-align: left; grid-template-columns: repeat(auto-fill, minmax(150px, 1fr)); gap: 20px 14px }
  .grid a { text-decoration: none; font-size: 14px } .price { margin: 4px 0; font-weight: 700 }
  .button { display: block; margin: 14px 0; padding: 14px; border: 1px solid #222; border-radius: 8px; text-align: center;
    text-decoration: none } .button.main { background: #222; color: #fff }
  main:has(.portrait) { display: flex; flex-direction: column; text-align: center }
  main:has(.portrait) .button { margin: 6px 0 } .portrait + p { margin: 0 }
  .portrait { order: -1; align-self: center; width: 104px; height: 104px; border-radius: 50%; object-fit: cover }
  .socials { display: flex; flex-wrap: wrap; justify-content: center; gap: 4px 16px; color: #666; font-size: 14px }
  input { width: 100%; padding: 13px; border: 1px solid #222; border-radius: 8px; font: inherit; text-align: center }
  button { width: 100%; cursor: pointer; font: inherit }`

/** A page for the app's web views. Its parts are HTML already; put texts into `escapeText`. */
export const page = (site: string, title: string, ...parts: string[]) => `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeText(title)}</title><style>${style}</style></head>
<body><header>${escapeText(site)}</header><main><h1>${escapeText(title)}</h1>${parts.join('')}</main></body></html>`

export const paragraph = (words: string) => `<p>${escapeText(words)}</p>`

export const button = (title: string, address: string, isMain = true) =>
  `<a class="button ${isMain ? 'main' : ''}" href="${escapeText(address)}">${escapeText(title)}</a>`

/** Opens the same page again with what was typed as its `code`. */
export const codeForm = `<form><input name="code" inputmode="numeric" maxlength="6" aria-label="Code"
  placeholder="6-digit code" required autofocus><button class="button main">Open</button></form>`
