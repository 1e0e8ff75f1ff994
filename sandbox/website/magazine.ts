import { trailTo } from '../assortment/range'
import { topSellers } from '../assortment/selections'
import { inLanguageOf } from '../core/words'
import type { SandboxRequest } from '../core/answers'
import { html, htmlDocument, markup } from '../core/html'
import { articlesOf } from '../content/leafline'
import { articlesFor } from '../layouts/pages/articles'
import { picturePath } from '../pictures/pictures'
import type { Site } from '../regions/sites'
import { countryOf, sitePage, style } from './frame'
import { addressOf } from './shop'

type Article = {
  title: string
  theme: string
  introduction: string
  parts: { title: string; content: string }[]
}

const articleText = ({ title, theme, introduction, parts }: Article) =>
  html`<img class="picture" src="${picturePath.banner(theme, 1200, 480)}" alt="" />
    <h1>${title}</h1>
    <p class="lead">${introduction}</p>
    <nav>${parts.map((part, i) => html`<a class="chip" href="#part-${i + 1}">${part.title}</a>`)}</nav>
    ${parts.map(
      (part, i) =>
        html`<h2 id="part-${i + 1}">${part.title}</h2>
          ${markup(part.content)}`,
    )}`

export const articlePage = (request: SandboxRequest, article: Article) =>
  sitePage(request, article.title, articleText(article))

const row = (link: string, text: string) => html`<li><a href="/site/${link}">${text}</a></li>`

/** Offers one link of every kind that the app tells apart. */
function readOn(article: ReturnType<typeof articlesOf>[number], site: Site, origin: string) {
  const say = inLanguageOf(site)
  const articles = articlesOf(site)
  const next = articles[(articles.findIndex(({ id }) => id === article.id) + 1) % articles.length] ?? article
  const [product] = topSellers(site, article.category)
  const category = trailTo(article.category)?.at(-1)
  const pages = articlesFor(site).filter(({ path }) =>
    ['wellness-hubs/gut-health', 'wellness-hubs/womens-hormone-health/menopause', 'info/support'].includes(
      path,
    ),
  )
  const share = new URLSearchParams({ u: `${origin}/site/${article.link}` })
  return html`<iframe
      class="embedded"
      src="/site/embedded/breathing"
      title="${say(['A minute of calm', 'Een minuut rust'])}"
    ></iframe>
    <h2>${say(['Read on', 'Lees verder'])}</h2>
    <ul>
      ${row(next.link, next.title)} ${product && row(addressOf(product), product.name)}
      ${
        product?.brand
          ? row(
              `shop/brands/${product.brand.slug}`,
              say([`All of ${product.brand.name}`, `Alles van ${product.brand.name}`]),
            )
          : undefined
      }
      ${category && row(`shop/${category.slug}`, say(category.name))}
      ${pages.map(({ path, name }) => row(path, name))}
      <li>
        <a href="/site/info/plant-points" target="_blank"
          >${say(['Thirty plants a week, in a window of its own', 'Dertig planten per week, in een eigen venster'])}</a
        >
      </li>
    </ul>
    <a class="btn" href="https://www.example.com/share?${share.toString()}"
      >${say(['Share this article', 'Deel dit artikel'])}</a
    >`
}

/** The Leafline's front page, or one of its articles. */
export function magazine(request: SandboxRequest, slug: string) {
  const site = countryOf(request)
  const say = inLanguageOf(site)
  const articles = articlesOf(site)
  const article = articles.find(({ link }) => link === `the-leafline/${slug}`)
  if (article) {
    const { title, category: theme, preview: introduction, parts } = article
    return sitePage(
      request,
      title,
      html`${articleText({ title, theme, introduction, parts })} ${readOn(article, site, request.origin)}`,
    )
  }
  if (slug) return undefined
  return sitePage(
    request,
    'The Leafline',
    html`<h1>The Leafline</h1>
      <p class="lead">${say(['Read, taste, try.', 'Lezen, proeven, proberen.'])}</p>
      <ul class="cards">
        ${articles.map(
          ({ title, link, category }) =>
            html`<li>
              <a href="/site/${link}">
                <img src="${picturePath.banner(category, 600, 400)}" width="600" height="400" alt="" />
                <b>${title}</b>
              </a>
            </li>`,
        )}
      </ul>`,
  )
}

/** The articles embed this page in a frame. */
export function breathingPage(request: SandboxRequest) {
  const site = countryOf(request)
  const say = inLanguageOf(site)
  return htmlDocument({
    language: site.language.languageCode,
    title: say(['A minute of calm', 'Een minuut rust']),
    style,
    body: html`<body class="breathing">
      <div></div>
      <p>
        ${say([
          'Breathe in while the circle grows, and out while it shrinks.',
          'Adem in als de cirkel groeit, en uit als hij krimpt.',
        ])}
      </p>
    </body>`,
  })
}
