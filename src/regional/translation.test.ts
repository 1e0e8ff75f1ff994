/*
 * Checks the lookup order and placeholder filling of the translation tags, and then the
 * completeness of the Dutch dictionary. For the latter it parses the app's own sources, collects
 * each tagged template as a key and compares these keys with the dictionary.
 */
import { readdirSync, readFileSync } from 'node:fs'
import ts from 'typescript'
import { dutch, dutchFiles } from './dutch/dictionary'
import { sharedRegionConfig } from './sharedRegionConfig'
import { setLanguages, t7e, translateTemplate } from './translation'

// Installed texts and locale are module state, so they would carry over into the next test.
afterEach(() => {
  setLanguages(undefined)
  sharedRegionConfig.setConfig({ locale: 'en-GB' })
})

it('fills in values as they are, in order', () => {
  expect(translateTemplate`${'%s'} and ${'$&'} make ${2}`).toBe('%s and $& make 2')
  expect(translateTemplate(['%s out of 5'], 4)).toBe('4 out of 5')
  expect(translateTemplate`constructor`).toBe('constructor')
})

it("takes the backend's text before the built-in one, and English where there is none", () => {
  sharedRegionConfig.setConfig({ locale: 'nl-NL' })
  expect(translateTemplate`${3} minutes ago`).toBe('3 minuten geleden')
  setLanguages({ '%s minutes ago': '%s minuten terug' })
  expect(translateTemplate`${3} minutes ago`).toBe('3 minuten terug')
  expect(translateTemplate`Only in English`).toBe('Only in English')
  // Unlike `translateTemplate`, this tag knows only the table it was given and does not fall back
  // to English.
  expect(t7e({ Shop: 'Winkel' })`Basket`).toBe('')
})

/**
 * The result is one more than the number of placeholders, which does not matter when two results
 * are compared.
 */
const placeholders = (text: string) => text.split('%s').length

/** The keys of all templates that the app passes through a translation tag. */
function templatesInSource() {
  const keys = new Set<string>()
  const visit = (node: ts.Node): void => {
    if (ts.isTaggedTemplateExpression(node) && /^(t7e|translateTemplate)$/.test(node.tag.getText())) {
      const { template } = node
      const texts = ts.isTemplateExpression(template)
        ? [template.head.text, ...template.templateSpans.map(({ literal }) => literal.text)]
        : [template.text]
      // Joins the parts as `keyOf` does at run time: `${3} minutes ago` has the parts "" and "
      // minutes ago", which give "%s minutes ago".
      keys.add(texts.join('%s'))
    }
    ts.forEachChild(node, visit)
  }
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  for (const file of files.filter((name) => /\.tsx?$/.test(name) && !name.includes('.test.'))) {
    // The last argument sets parent links, which `getText()` needs to find the source text of a
    // tag.
    visit(ts.createSourceFile(file, readFileSync(`src/${file}`, 'utf8'), ts.ScriptTarget.Latest, true))
  }
  return [...keys]
}

it('has a Dutch text with the same placeholders for every template', () => {
  const templates = templatesInSource()
  // A scan that found nothing would pass the next check, so one known key must be present.
  expect(templates).toContain('%s minutes ago')
  // If this fails, add the Dutch text to src/regional/dutch, in the file of the feature that shows it.
  expect(templates.filter((key) => !Object.hasOwn(dutch, key))).toEqual([])
  expect(
    Object.entries(dutch).filter(([key, text]) => !text || placeholders(key) !== placeholders(text)),
  ).toEqual([])
})

it('has each Dutch text once', () => {
  const keys = Object.values(dutchFiles).flatMap(Object.keys)
  // If this fails, move the text that two features share into components.ts.
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([])
})
