import { escapeText } from './pictures/svg'

const style = `
  * { box-sizing: border-box } body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #222; background: #fff }
  header { padding: 18px 20px; border-bottom: 1px solid #eee; font-weight: 700; letter-spacing: .06em }
  main { max-width: 720px; margin: auto; padding: 20px } h1 { font: 600 28px/1.2 Georgia, serif; margin: 8px 0 16px }
  a { color: inherit } img { width: 100%; display: block; background: #f5f3f0 }
  .grid { display: grid; grid-template-columns: repeat(auto-fill, minmax(150px, 1fr)); gap: 20px 14px }
  .grid a { text-decoration: none; font-size: 14px } .price { font-weight: 700 }
  .button { display: block; margin: 14px 0; padding: 14px; border: 1px solid #222; border-radius: 8px; text-align: center;
    text-decoration: none } .button.main { background: #222; color: #fff }`

/** A page for the app's web views. Its parts are HTML already; put texts into `escapeText`. */
export const page = (site: string, title: string, ...parts: string[]) => `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeText(title)}</title><style>${style}</style></head>
<body><header>${escapeText(site)}</header><main><h1>${escapeText(title)}</h1>${parts.join('')}</main></body></html>`

export const paragraph = (words: string) => `<p>${escapeText(words)}</p>`

export const button = (title: string, address: string, isMain = true) =>
  `<a class="button ${isMain ? 'main' : ''}" href="${escapeText(address)}">${escapeText(title)}</a>`
