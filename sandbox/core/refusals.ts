import { GraphQLError } from 'graphql'

/** Says the same of what nobody has and of what is somebody else's. The app looks at the number. */
export const notFound = (what: string) =>
  new GraphQLError(`${what} was not found.`, { extensions: { code: 404 } })
