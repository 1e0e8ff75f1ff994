/*
 * Builds HTML answers from template strings in which inserted values are escaped. Text that is
 * already markup travels in a wrapper object, and that wrapper alone decides whether the escaping
 * is skipped. Pages are nested pieces of such markup, turned into a string only when the answer is
 * made.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Answer } from './answers'

class Html {
  constructor(readonly text: string) {}
}

type Content = string | number | false | undefined | Html | Html[]

/**
 * All signs are replaced in one pass, so the "&" of a new entity is not escaped again.
 */
const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
}

function written(content: Content): string {
  if (Array.isArray(content)) return content.map(written).join('')
  if (content instanceof Html) return content.text
  // False and undefined vanish, which allows a condition with "&&" in a template, but 0 is written
  // as "0". A template has one more part than it has values, so the last lookup is undefined and
  // adds nothing.
  return content === false || content === undefined
    ? ''
    : String(content).replace(/[&<>"']/g, (sign) => entities[sign] ?? '')
}

/** Builds markup and escapes every inserted text. */
export const html = (parts: TemplateStringsArray, ...contents: Content[]) =>
  new Html(parts.map((part, i) => part + written(contents[i])).join(''))

/** Inserts markup without escaping it. Use it only for our own texts. */
export const markup = (text: string) => new Html(text)

/**
 * Read once when the module loads, and wrapped because escaping would spoil quotes and ">" in the
 * CSS.
 */
const style = new Html(readFileSync(join(__dirname, 'html.css'), 'utf8'))

type Document = { language: string; title: string; style: Html; body: Html }

export const htmlDocument = ({ language, title, style, body }: Document): Answer => ({
  status: 200,
  headers: { 'content-type': 'text/html; charset=utf-8' },
  body: html`<!doctype html>
    <html lang="${language}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          ${style}
        </style>
      </head>
      ${body}
    </html>`.text,
})

/** A page of the sandbox itself or of its identity provider. */
export const page = (title: string, content: Html): Answer =>
  htmlDocument({
    language: 'en',
    title,
    style,
    body: html`<body>
      <header>Fernhall</header>
      <main>${content}</main>
    </body>`,
  })
