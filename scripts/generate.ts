import { codegen } from '@graphql-codegen/core'
import * as operations from '@graphql-codegen/typescript-operations'
import { concatAST, parse, type DocumentNode } from 'graphql'
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'

const target = 'src/backend/generated.ts'

const documentsIn = (folder: string): { location: string; document: DocumentNode }[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.graphql'))
    .sort()
    .map((file) => ({ location: file, document: parse(readFileSync(`${folder}/${file}`, 'utf8')) }))

/** The app's types of all it asks the backend for, from the backend's schema. With "--check" it only compares. */
async function generate() {
  const text = await codegen({
    filename: target,
    schema: concatAST(documentsIn('sandbox/schema').map(({ document }) => document)),
    documents: documentsIn('src'),
    config: { enumType: 'const', namingConvention: { enumValues: 'keep' }, scalars: { JSON: 'unknown' } },
    plugins: [{ operations: {} }],
    pluginMap: { operations },
  })
  const made = `// Made by "npm run generate" from sandbox/schema and the .graphql files in src.\n${text}`
  if (!process.argv.includes('--check')) return writeFileSync(target, made)
  if (readFileSync(target, 'utf8') === made) return
  console.error(`${target} no longer matches the .graphql files. Run "npm run generate".`)
  process.exitCode = 1
}

void generate()
