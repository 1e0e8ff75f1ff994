import { GraphQLError } from 'graphql'

/** A missing record and another shopper's record get the same error. The app checks its code. */
export const notFound = (what: string) =>
  new GraphQLError(`${what} was not found.`, { extensions: { code: 404 } })
