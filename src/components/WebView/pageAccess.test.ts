import { cookiesFor, cookieScript, scriptFor, styleScript } from './pageAccess'

const site = 'https://www.fernhall.example'
const cookies = { locale: 'en', mobileToken: 'secret' }

/** Runs a script as a web view would in the page at an address, and returns its effects. */
function runAt(address: string, script: string) {
  const set: string[] = []
  const styles: { textContent?: string }[] = []
  const document = {
    set cookie(text: string) {
      set.push(text)
    },
    createElement: () => ({}),
    body: { appendChild: (style: object) => styles.push(style) },
  }
  new Function('location', 'document', script)(new URL(address), document)
  return { set, styles: styles.map(({ textContent }) => textContent) }
}

const hostile = [
  ['the site in its query', `https://other.example/?x=${site}`],
  ['the site as the start of its host', `${site}.other.example/shop`],
  ['the site before "@"', `${site}@other.example/`],
  ['the site without encryption', 'http://www.fernhall.example/shop'],
  ['the site on another port', `${site}:8443/`],
  ['no web address', `javascript:'${site}'`],
]

it.each(hostile)('gives the shopper away to no page with %s', (_, uri) => {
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
  expect(runAt(`${site}/shop#top`, script)).toEqual({
    set: ['locale=en;path=/;', `mobileToken=${odd.mobileToken};path=/;`],
    styles: [".a::after { content: '\"' !important; }"],
  })
})

it("keeps the shopper's cookies from the page of another service that gets the rest", () => {
  expect(cookiesFor({ uri: 'https://calls.example/book' }, cookies, site)).toEqual({ locale: 'en' })
  expect(cookiesFor({ html: '<p>Card</p>' }, cookies, site)).toEqual({})
})
