import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { buildSchema, graphql, GraphQLError } from 'graphql'
import { json, type SandboxRequest } from './answers'

/**
 * There is one function per field of Query and Mutation, and functions in its result resolve nested fields. Values of
 * an interface name their type in `__typename`. To refuse a request, throw a GraphQLError with `extensions`.
 */
export type Resolvers = Record<string, (args: never, request: SandboxRequest) => unknown>

const folder = join(__dirname, '../schema')

export const schema = buildSchema(
  readdirSync(folder)
    .filter((file) => file.endsWith('.graphql'))
    .map((file) => readFileSync(join(folder, file), 'utf8'))
    .join('\n'),
)

export const graphqlApi = (resolvers: Resolvers) => async (request: SandboxRequest) => {
  const { query, variables, operationName } = JSON.parse(request.body) as {
    query: string
    variables?: Record<string, unknown>
    operationName?: string
  }
  const result = await graphql({
    schema,
    rootValue: resolvers,
    source: query,
    variableValues: variables,
    operationName,
    contextValue: request,
  })
  for (const { originalError } of result.errors ?? []) {
    // Anything but a refusal is a fault of the sandbox itself.
    if (originalError && !(originalError instanceof GraphQLError)) console.error(originalError)
  }
  return json(result)
}
