import { codegen } from '@graphql-codegen/core'
import * as documents from '@graphql-codegen/typed-document-node'
import * as operations from '@graphql-codegen/typescript-operations'
import { buildASTSchema, concatAST, isEnumType, parse, type DocumentNode } from 'graphql'
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'

const pascalCase = (name: string) =>
  name.replace(/([A-Z])([A-Z0-9]*)_?/g, (_, first: string, rest: string) => first + rest.toLowerCase())

const target = 'src/backend/generated.ts'

const documentsIn = (folder: string): { location: string; document: DocumentNode }[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.graphql'))
    .sort()
    .map((file) => ({ location: file, document: parse(readFileSync(`${folder}/${file}`, 'utf8')) }))

/** Typed hooks: use<Name>Query, use<Name>LazyQuery and use<Name>Mutation. */
function hooksFor(text: string) {
  const operations = text.matchAll(/export const (\w+)Document = .*?"operation":"(query|mutation)"/g)
  return [...operations].map(([, name, kind]) => {
    const type = kind === 'query' ? 'Query' : 'Mutation'
    const types = `<${name}${type}, ${name}${type}Variables>`
    const hook = (as: string) =>
      `export const use${name}${as} = (options?: use${as}.Options${types}) => use${as}${types}(${name}Document, options as never);`
    return kind === 'query' ? `${hook('Query')}\n${hook('LazyQuery')}` : hook('Mutation')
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

/** The app's types of all it asks the backend for, from the backend's schema. With "--check" it only compares. */
async function generate() {
  const schema = concatAST(documentsIn('sandbox/schema').map(({ document }) => document))
  const text = await codegen({
    filename: target,
    schema,
    documents: documentsIn('src'),
    config: { enumType: 'const', scalars: { JSON: 'unknown' } },
    plugins: [{ operations: {} }, { documents: {} }],
    pluginMap: { operations, documents },
  })
  const made = [
    '// Made by "npm run generate" from sandbox/schema and the .graphql files in src.',
    "import { useLazyQuery, useMutation, useQuery } from '@apollo/client/react';",
    text,
    ...enumerationsMissingIn(text, schema),
    ...hooksFor(text),
    '',
  ].join('\n')
  if (!process.argv.includes('--check')) return writeFileSync(target, made)
  if (readFileSync(target, 'utf8') === made) return
  console.error(`${target} no longer matches the .graphql files. Run "npm run generate".`)
  process.exitCode = 1
}

void generate()
