import { html } from 'hono/html'

const STYLE = `
  body { font: 18px/1.5 system-ui, sans-serif; max-width: 26rem; margin: 3rem auto; padding: 0 1rem;
    overflow-wrap: anywhere }
  button { font: inherit; width: 100%; min-height: 3rem; margin-top: 1rem; border-radius: .5rem;
    border: 1px solid #1d4d4f; background: #1d4d4f; color: #fff }
  button[value=reject], .aside { background: none; color: inherit }
  hr { margin: 2rem 0 1rem }`

type Markup = ReturnType<typeof html>

/** A page for a browser. Whatever `html` puts into the body is escaped. */
export const webPage = (title: string, body: Markup) => {
  const page = html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width" />
        <title>${title}</title>
        <style>${STYLE}</style>
      </head>
      <body><h1>${title}</h1>${body}</body>
    </html>`
  return new Response(String(page), { headers: { 'Content-Type': 'text/html; charset=utf-8' } })
}
