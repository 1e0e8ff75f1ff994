// Made by "npm run generate" from GetTopAffinities.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * All three can be left out, so an empty object is valid. Leaving one out is not the same as null
 * in GraphQL: a missing variable lets the server's default apply, if it has one, while null is
 * passed on as an explicit value.
 */
export type GetTopAffinitiesQueryVariables = Exact<{
  /**
   * `Int` in the document, although TypeScript accepts any number: 2.5 compiles here but is not a
   * valid GraphQL Int.
   */
  count?: number | null | undefined;
  /**
   * Independent of `maxLevel` as far as the types go. Nothing here checks that it is the lower of
   * the two.
   */
  minLevel?: number | null | undefined;
  /**
   * May be given without `minLevel`; the document then sends just this bound.
   */
  maxLevel?: number | null | undefined;
}>;


/**
 * One answer carries two separate lists, and each list and each entry can be null. A journey has
 * both `slug` and `journeySlug`, which are different fields, so take care which one is used for a
 * link. Categories have no `journeySlug`.
 */
export type GetTopAffinitiesQuery = { affinityTop: { categories: Array<{ key: string | null, slug: string | null, name: string | null } | null> | null, journeys: Array<{ key: string | null, name: string | null, slug: string | null, journeySlug: string | null } | null> | null } | null };
/**
 * The variable types have no `NonNullType` around them, which is what makes them optional in the
 * type above. By default Apollo's cache keeps the results for different arguments apart, so asking
 * for 3 and then for 5 gives two entries, and the second is not filled from the first.
 */
export const GetTopAffinitiesDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetTopAffinities"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"count"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"minLevel"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"maxLevel"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"affinityTop"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"count"},"value":{"kind":"Variable","name":{"kind":"Name","value":"count"}}},{"kind":"Argument","name":{"kind":"Name","value":"minLevel"},"value":{"kind":"Variable","name":{"kind":"Name","value":"minLevel"}}},{"kind":"Argument","name":{"kind":"Name","value":"maxLevel"},"value":{"kind":"Variable","name":{"kind":"Name","value":"maxLevel"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"categories"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"key"}},{"kind":"Field","name":{"kind":"Name","value":"slug"}},{"kind":"Field","name":{"kind":"Name","value":"name"}}]}},{"kind":"Field","name":{"kind":"Name","value":"journeys"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"key"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"slug"}},{"kind":"Field","name":{"kind":"Name","value":"journeySlug"}}]}}]}}]}}]} as unknown as DocumentNode<GetTopAffinitiesQuery, GetTopAffinitiesQueryVariables>;
/**
 * Works without options, in which case none of the three limits is set.
 */
export const useGetTopAffinitiesQuery = (options?: QueryOptions<GetTopAffinitiesQuery, GetTopAffinitiesQueryVariables>): QueryResult<GetTopAffinitiesQuery, GetTopAffinitiesQueryVariables> => useQuery(GetTopAffinitiesDocument, options);
/**
 * Sends the query when the returned function is called, so the limits can be chosen at that
 * moment. The casts to `never` silence type checks on the way in and out, so the declared result
 * type is a promise that the compiler does not verify.
 */
export const useGetTopAffinitiesLazyQuery = (options?: useLazyQuery.Options<GetTopAffinitiesQuery, GetTopAffinitiesQueryVariables>): useLazyQuery.ResultTuple<GetTopAffinitiesQuery, GetTopAffinitiesQueryVariables, 'empty' | 'complete'> => useLazyQuery<GetTopAffinitiesQuery, GetTopAffinitiesQueryVariables>(GetTopAffinitiesDocument, options as never) as never;
