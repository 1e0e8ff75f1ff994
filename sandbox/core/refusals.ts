import { GraphQLError } from 'graphql'

/** A missing record and another shopper's record get the same error. The app checks its code. */
export const notFound = (what: string) =>
  new GraphQLError(`${what} was not found.`, { extensions: { code: 404 } })

/** The backend understands the request, but does not do it. The app shows the message where there is room for one. */
export const refused = (message: string) => new GraphQLError(message, { extensions: { code: 409 } })
