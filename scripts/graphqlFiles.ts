/*
 * Turns the app's .graphql files into TypeScript and returns the texts by file name, without
 * writing them. All documents are parsed and validated together against the sandbox's schema,
 * since a fragment may live in another file than the operation that spreads it. The fragments are
 * then inlined, and each file gets a companion with its types, documents and hooks. The types of
 * the schema itself go into one shared file, from which the companions import.
 */
import { codegen } from '@graphql-codegen/core'
import * as operations from '@graphql-codegen/typescript-operations'
import {
  buildASTSchema,
  concatAST,
  isEnumType,
  Kind,
  OperationTypeNode,
  parse,
  print,
  validate,
  visit,
  type DefinitionNode,
  type DocumentNode,
  type FragmentDefinitionNode,
  type GraphQLSchema,
  type OperationDefinitionNode,
} from 'graphql'
import { readdirSync, readFileSync } from 'node:fs'
import { inlineFragments } from './inlineFragments'

/**
 * Serves both as the name of the shared file and as the place that companions import from, so the
 * two cannot drift apart.
 */
const SCHEMA_TYPES = 'src/backend/generated.ts'
/**
 * Both runs of the code generator share these settings, so that the companions and the shared
 * types treat enums and scalars alike.
 */
const config = { enumType: 'const', scalars: { JSON: 'unknown' } }

/**
 * Sorting keeps the output the same whatever order the file system lists, and forward slashes keep
 * the names the same on Windows. Without noLocation, source positions would end up in the
 * generated documents, which would then change with mere whitespace.
 */
const parsedIn = (folder: string): [file: string, document: DocumentNode][] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.graphql'))
    .map((file) => file.replaceAll('\\', '/'))
    .sort()
    .map((file) => [
      `${folder}/${file}`,
      parse(readFileSync(`${folder}/${file}`, 'utf8'), { noLocation: true }),
    ])

const isFragment = (definition: DefinitionNode) => definition.kind === Kind.FRAGMENT_DEFINITION
const isOperation = (definition: DefinitionNode) => definition.kind === Kind.OPERATION_DEFINITION

/**
 * Each run of capitals keeps its first letter and loses the underscore after it: IN_STOCK becomes
 * InStock.
 */
const pascalCase = (name: string) =>
  name.replace(/([A-Z])([A-Z0-9]*)_?/g, (_, first: string, rest: string) => first + rest.toLowerCase())

/** The plugin leaves out enums that no document selects, but the app compares with those too. */
const enumerationsMissingIn = (text: string, schema: GraphQLSchema) =>
  Object.values(schema.getTypeMap())
    .filter((type) => isEnumType(type) && !type.name.startsWith('__'))
    .filter(({ name }) => !text.includes(`export const ${name} =`))
    .map((type) => {
      // The filter above does not narrow the type for TypeScript, so this asks again. The empty
      // list is never used.
      const members = isEnumType(type)
        ? type.getValues().map(({ name }) => `  ${pascalCase(name)}: '${name}'`)
        : []
      // The constant and the type share a name, so that one import serves for comparing values and
      // for annotating.
      return `export const ${type.name} = {\n${members.join(',\n')}\n} as const;\nexport type ${type.name} = (typeof ${type.name})[keyof typeof ${type.name}];`
    })

/**
 * JSON.stringify drops a property whose replacer returns undefined, so empty lists such as an
 * operation's absent directives take no room in the bundle.
 */
const withoutEmptyLists = (_: string, value: unknown) =>
  Array.isArray(value) && value.length === 0 ? undefined : value

/**
 * The document holds this one definition only, so its fragments must have been inlined before; a
 * remaining spread would refer to nothing.
 */
const documentOf = (definition: DefinitionNode) =>
  JSON.stringify({ kind: Kind.DOCUMENT, definitions: [definition] }, withoutEmptyLists)

/** Writes an operation's typed document and hooks: use<Name>Query, use<Name>LazyQuery and use<Name>Mutation. */
function hooksFor(operation: OperationDefinitionNode, name: string) {
  const type = operation.operation === 'query' ? 'Query' : 'Mutation'
  const types = `${name}${type}, ${name}${type}Variables`
  const document = documentOf(operation)
  // The casts to never switch off checking inside the generated hook, while its declared options
  // and result keep the types for callers.
  const hook = (as: string, result: string) =>
    `export const use${name}${as} = (options?: use${as}.Options<${types}>): use${as}.${result} => use${as}<${types}>(${name}Document, options as never) as never;`
  return [
    `export const ${name}Document = ${document} as unknown as DocumentNode<${types}>;`,
    ...(type === 'Query'
      ? [
          `export const use${name}Query = (options?: QueryOptions<${types}>): QueryResult<${types}> => useQuery(${name}Document, options);`,
          hook('LazyQuery', `ResultTuple<${types}, 'empty' | 'complete'>`),
        ]
      : [hook('Mutation', `ResultTuple<${types}>`)]),
  ]
}

/** Collects the names of the fragments that are spread in a document. */
function fragmentsSpreadIn(document: DocumentNode) {
  const names = new Set<string>()
  // In a visitor a returned value replaces the node, so void discards the Set that add returns.
  visit(document, { FragmentSpread: ({ name }) => void names.add(name.value) })
  return names
}

/** Generates the companion of one .graphql file: the types of its operations and fragments, its documents and hooks. */
async function companionOf(file: string, document: DocumentNode, schema: DocumentNode, spread: Set<string>) {
  const text = await codegen({
    filename: file,
    schema,
    documents: [{ location: file, document }],
    config: { ...config, importSchemaTypesFrom: SCHEMA_TYPES, useTypeImports: true },
    plugins: [{ operations: {} }],
    pluginMap: { operations },
  })
  const found = document.definitions.filter(isOperation)
  // The names are read back from the generated types, so that the hooks refer to them exactly as
  // the plugin spelled them: "export type CartQuery =" gives Cart. Types ending in Variables do
  // not match. Names and operations are paired by position below, so both must keep the document's
  // order.
  const names = [...text.matchAll(/export type (\w+)(?:Query|Mutation) =/g)].map(([, name = '']) => name)
  const kinds = new Set(found.map(({ operation }) => operation))
  // A fragment that no document spreads is used to read a part of an answer from the cache.
  const read = document.definitions.filter(isFragment).filter(({ name }) => !spread.has(name.value))
  // Only hooks that the text below uses are imported. Queries need just the lazy one from Apollo,
  // as useQuery comes from the app's own module.
  const hooks = [
    ...(kinds.has(OperationTypeNode.QUERY) ? ['useLazyQuery'] : []),
    ...(kinds.has(OperationTypeNode.MUTATION) ? ['useMutation'] : []),
  ]
  return [
    `// Made by "npm run generate" from ${file.split('/').at(-1)}.`,
    ...(found.length ? [`import { ${hooks.join(', ')} } from '@apollo/client/react';`] : []),
    ...(kinds.has(OperationTypeNode.QUERY)
      ? ["import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';"]
      : []),
    ...(found.length || read.length
      ? ["import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';"]
      : []),
    text.trim(),
    ...found.flatMap((operation, index) => hooksFor(operation, names[index] ?? '')),
    ...read.map((fragment) => {
      // The capital makes the name fit the generated type: productCard is typed as
      // ProductCardFragment.
      const name = fragment.name.value.replace(/^./, (first) => first.toUpperCase())
      return `export const ${name}FragmentDocument = ${documentOf(fragment)} as unknown as DocumentNode<${name}Fragment>;`
    }),
    '',
  ].join('\n')
}

/**
 * Leaves out the operations' types, which the companions hold, and appends the enums that the
 * plugin skipped.
 */
async function schemaTypes(schema: DocumentNode, documents: DocumentNode) {
  const text = await codegen({
    filename: SCHEMA_TYPES,
    schema,
    documents: [{ location: 'src', document: documents }],
    config: { ...config, generateOperationTypes: false },
    plugins: [{ operations: {} }],
    pluginMap: { operations },
  })
  return [
    '// Made by "npm run generate" from sandbox/schema: what the app compares with, and hands over.',
    text.trim(),
    ...enumerationsMissingIn(text, buildASTSchema(schema)),
    '',
  ].join('\n')
}

/** Generates documents and hooks beside each .graphql file, so that they load with the screen that uses them. */
export async function backendFiles(): Promise<Record<string, string>> {
  const schemaDocument = concatAST(parsedIn('sandbox/schema').map(([, document]) => document))
  const schema = buildASTSchema(schemaDocument)
  const files = parsedIn('src')
  const all = concatAST(files.map(([, document]) => document))
  // Unused fragments are allowed, because the app reads parts of the cache with them.
  const faults = validate(schema, all).filter(({ message }) => !/^Fragment .* is never used/.test(message))
  // The nodes carry no source positions, so the offending piece of GraphQL is printed to show
  // where to look.
  if (faults.length)
    throw new Error(
      faults
        .map((fault) => `${fault.message}\n${fault.nodes?.map((node) => print(node)).join('\n')}`)
        .join('\n\n'),
    )
  // Validation has already refused duplicate fragment names, so no entry overwrites another.
  const fragments = new Map<string, FragmentDefinitionNode>()
  for (const definition of all.definitions)
    if (isFragment(definition)) fragments.set(definition.name.value, definition)

  // This looks across all files, so a fragment that only another file spreads does not get a
  // document of its own.
  const spread = fragmentsSpreadIn(all)
  const made: Record<string, string> = { [SCHEMA_TYPES]: await schemaTypes(schemaDocument, all) }
  for (const [file, document] of files) {
    const whole = inlineFragments(document, fragments, schema)
    // The companion of src/cart/Cart.graphql becomes src/cart/Cart.generated.ts.
    made[file.replace(/graphql$/, 'generated.ts')] = await companionOf(file, whole, schemaDocument, spread)
  }
  return made
}
