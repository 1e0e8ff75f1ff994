/*
 * Answers userData with the shopper from the request's context, unchanged.
 */
import type { Resolvers } from './core/graphql'

export const users = {
  userData: (_, { shopper }) => shopper,
} satisfies Resolvers
