import { codegen } from '@graphql-codegen/core'
import * as documents from '@graphql-codegen/typed-document-node'
import * as operations from '@graphql-codegen/typescript-operations'
import { buildASTSchema, concatAST, isEnumType, parse, type DocumentNode } from 'graphql'
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { storyLoader } from './stories'

const pascalCase = (name: string) =>
  name.replace(/([A-Z])([A-Z0-9]*)_?/g, (_, first: string, rest: string) => first + rest.toLowerCase())

const documentsIn = (folder: string): { location: string; document: DocumentNode }[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.graphql'))
    .sort()
    .map((file) => ({ location: file, document: parse(readFileSync(`${folder}/${file}`, 'utf8')) }))

/** Typed hooks: use<Name>Query, use<Name>LazyQuery and use<Name>Mutation. Nobody asks for parts of an answer. */
function hooksFor(text: string) {
  const operations = text.matchAll(/export const (\w+)Document = .*?"operation":"(query|mutation)"/g)
  return [...operations].map(([, name, kind]) => {
    const type = kind === 'query' ? 'Query' : 'Mutation'
    const types = `${name}${type}, ${name}${type}Variables`
    const hook = (as: string, result: string) =>
      `export const use${name}${as} = (options?: use${as}.Options<${types}>): use${as}.${result} => use${as}<${types}>(${name}Document, options as never) as never;`
    const states = "'empty' | 'complete'"
    return kind === 'query'
      ? [
          hook('Query', `Result<${types}, ${states}>`),
          hook('LazyQuery', `ResultTuple<${types}, ${states}>`),
        ].join('\n')
      : hook('Mutation', `ResultTuple<${types}>`)
  })
}

/** The plugin leaves out what no document selects; the app compares with these too. */
const enumerationsMissingIn = (text: string, schema: DocumentNode) =>
  Object.values(buildASTSchema(schema).getTypeMap())
    .filter((type) => isEnumType(type) && !type.name.startsWith('__'))
    .filter(({ name }) => !text.includes(`export const ${name} =`))
    .map((type) => {
      const members = isEnumType(type)
        ? type.getValues().map(({ name }) => `  ${pascalCase(name)}: '${name}'`)
        : []
      return `export const ${type.name} = {\n${members.join(',\n')}\n} as const;\nexport type ${type.name} = (typeof ${type.name})[keyof typeof ${type.name}];`
    })

/** The app's types of all it asks the backend for, from the backend's schema. */
async function backendTypes() {
  const schema = concatAST(documentsIn('sandbox/schema').map(({ document }) => document))
  const text = await codegen({
    filename: 'src/backend/generated.ts',
    schema,
    documents: documentsIn('src'),
    config: { enumType: 'const', scalars: { JSON: 'unknown' } },
    plugins: [{ operations: {} }, { documents: {} }],
    pluginMap: { operations, documents },
  })
  return [
    '// Made by "npm run generate" from sandbox/schema and the .graphql files in src.',
    "import { useLazyQuery, useMutation, useQuery } from '@apollo/client/react';",
    text,
    ...enumerationsMissingIn(text, schema),
    ...hooksFor(text),
    '',
  ].join('\n')
}

/** Writes the files that are made of others. With "--check" it only compares. */
async function generate() {
  const made = { 'src/backend/generated.ts': await backendTypes(), 'storybook/storyLoader.ts': storyLoader() }
  for (const [file, text] of Object.entries(made)) {
    if (!process.argv.includes('--check')) writeFileSync(file, text)
    else if (readFileSync(file, 'utf8') !== text) {
      console.error(`${file} is out of date. Run "npm run generate".`)
      process.exitCode = 1
    }
  }
}

void generate()
