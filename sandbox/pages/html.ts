/**
 * Gives the sandbox's pages their common frame and style, and the escaping for text that goes into
 * them. layout escapes the title alone; body and head go in as they are, since they carry markup.
 * Whoever builds them has to pass each piece of free text through escape beforehand.
 */
const ENTITIES: Record<string, string> = {'&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;'}

/**
 * Null and undefined become empty text, while 0 stays "0". A single pass leaves the ampersand of a
 * fresh "&lt;" alone, but a second call would not: "<" becomes "&lt;" and then "&amp;lt;". Both
 * kinds of quotes are covered, so the result also fits into quoted attributes.
 */
export const escape = (text: unknown) => String(text ?? '').replace(/[&<>"']/g, (sign) => ENTITIES[sign])

const STYLE = `
  :root { font: 16px/1.5 system-ui, sans-serif; color: #1d2333; background: #f5f6fa; accent-color: #2f5bea; }
  body { margin: 0 auto; padding: 24px 20px 48px; max-width: 880px; }
  h1 { font-size: 1.6rem; margin: 0 0 4px; }
  h2 { font-size: 1.1rem; margin: 32px 0 8px; }
  a { color: #2449c4; }
  .card { background: #fff; border-radius: 12px; padding: 16px 20px; box-shadow: 0 1px 3px #1d233322; margin: 12px 0; }
  table { border-collapse: collapse; width: 100%; }
  td, th { text-align: left; padding: 8px 12px 8px 0; border-top: 1px solid #e6e8f0; vertical-align: top; }
  tr:first-child > * { border-top: 0; }
  th, .quiet { color: #5c6479; font-weight: 500; }
  button { font: inherit; font-weight: 600; color: #fff; background: #2f5bea; border: 0; border-radius: 999px; padding: 8px 18px; cursor: pointer; }
  button:hover { background: #2449c4; }
  :focus-visible { outline: 3px solid #9db3ff; outline-offset: 2px; }
  label { display: block; margin: 12px 0; font-weight: 600; }
  input, select { display: block; font-weight: 400; box-sizing: border-box; width: 100%; font-family: inherit; font-size: inherit; padding: 10px 12px; margin-top: 4px; border: 1px solid #b8bed0; border-radius: 8px; background: #fff; }
  form.row { display: flex; flex-wrap: wrap; gap: 8px; align-items: end; }
  form.row label { flex: 1 1 200px; margin: 0; }
  @media (max-width: 560px) {
    tr { display: block; padding: 10px 0; border-top: 1px solid #e6e8f0; }
    td, th { display: block; padding: 0; border: 0; }
  }
`

/**
 * The head comes after the shared style, so a page's own rule wins over one here with the same
 * selector.
 */
export const layout = (title: string, body: string, head = '') => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escape(title)}</title>
<style>${STYLE}</style>
${head}
</head>
<body>${body}</body>
</html>`
