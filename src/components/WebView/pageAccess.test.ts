/*
 * Checks which cookies a page gets and on which origins the generated scripts take effect. The
 * scripts are really run, against a fake location and document that record cookies and style
 * sheets, so quoting and the origin check are judged by their outcome and not by the script's
 * text.
 */
import { cookiesFor, cookieScript, scriptFor, styleScript } from './pageAccess'

const site = 'https://www.fernhall.example'
const cookies = { locale: 'en', mobileToken: 'secret' }

/** Runs a script as a web view would in the page at an address, and returns its effects. */
function runAt(address: string, script: string) {
  const set: string[] = []
  const styles: { textContent?: string }[] = []
  const document = {
    // A setter, because each assignment to document.cookie adds a cookie and does not replace the
    // earlier ones.
    set cookie(text: string) {
      set.push(text)
    },
    createElement: () => ({}),
    body: { appendChild: (style: object) => styles.push(style) },
  }
  // The parameter names hide the globals, so the script works on these two objects.
  new Function('location', 'document', script)(new URL(address), document)
  return { set, styles: styles.map(({ textContent }) => textContent) }
}

/**
 * Each address contains our site's name but has another origin. In the "@" case, for example, the
 * host is other.example.
 */
const hostile = [
  ['our site only in the query', `https://other.example/?x=${site}`],
  ['our site only as the start of the host', `${site}.other.example/shop`],
  ['our site only before "@"', `${site}@other.example/`],
  ['our site without encryption', 'http://www.fernhall.example/shop'],
  ['our site on another port', `${site}:8443/`],
  ['a script', `javascript:'${site}'`],
]

it.each(hostile)('gives no sign-in cookie to an unsafe address: %s', (_, uri) => {
  expect(cookiesFor({ uri }, cookies, site)).not.toHaveProperty('mobileToken')
  // A link or a redirect can lead from our site to another origin.
  const own = cookiesFor({ uri: `${site}/my-account` }, cookies, site)
  const script = scriptFor(
    { uri: `${site}/my-account` },
    cookieScript(own),
    styleScript('.a { color: red; }'),
  )
  expect(runAt(uri, script)).toEqual({ set: [], styles: [] })
})

it('hands cookies and style to the page that they are meant for, whatever is in them', () => {
  const odd = { locale: 'en', mobileToken: '"; alert(1) //\\' }
  const source = { uri: `${site}/my-account` }
  const script = scriptFor(
    source,
    cookieScript(cookiesFor(source, odd, site)),
    styleScript(".a::after {\n content: '\"'; }"),
  )
  // The path differs from the source's, as only origins are compared. Quotes and backslashes
  // arrive unchanged because the values are embedded as JSON.
  expect(runAt(`${site}/shop#top`, script)).toEqual({
    set: ['locale=en;path=/;', `mobileToken=${odd.mobileToken};path=/;`],
    styles: [".a::after { content: '\"' !important; }"],
  })
})

it("gives another service's page the language, but not the sign-in cookie", () => {
  expect(cookiesFor({ uri: 'https://calls.example/book' }, cookies, site)).toEqual({ locale: 'en' })
  // Markup without a base address has no origin, so it does not even get the locale.
  expect(cookiesFor({ html: '<p>Card</p>' }, cookies, site)).toEqual({})
})
