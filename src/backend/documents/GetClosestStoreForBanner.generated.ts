// Made by "npm run generate" from GetClosestStoreForBanner.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Both coordinates are needed, so a caller without a position has to hold the query back instead
 * of sending half of it.
 */
export type GetClosestStoreForBannerQueryVariables = Exact<{
  /**
   * Zero is a valid number here, so test for a missing value with undefined, not for falsiness.
   */
  latitude: number;
  /**
   * Has the same type as `latitude`, so the compiler does not notice if the two are swapped.
   */
  longitude: number;
}>;


/**
 * `storeLocationClosest` is one object and not a list. It can be null, and even when it is there
 * its `id` and `name` can be null, so a banner needs something to show without a name.
 */
export type GetClosestStoreForBannerQuery = { storeLocationClosest: { id: string | null, name: string | null } | null };
/**
 * Both variables are `Float!` and are passed on under their own names. Apollo's cache by default
 * keeps one result for each set of arguments, so a position that differs in the last decimal
 * counts as a different question and is not answered from the earlier result.
 */
export const GetClosestStoreForBannerDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetClosestStoreForBanner"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"latitude"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Float"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"longitude"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Float"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"storeLocationClosest"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"latitude"},"value":{"kind":"Variable","name":{"kind":"Name","value":"latitude"}}},{"kind":"Argument","name":{"kind":"Name","value":"longitude"},"value":{"kind":"Variable","name":{"kind":"Name","value":"longitude"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}}]}}]}}]} as unknown as DocumentNode<GetClosestStoreForBannerQuery, GetClosestStoreForBannerQueryVariables>;
/**
 * Runs as part of rendering, so it suits a component that already knows the position.
 */
export const useGetClosestStoreForBannerQuery = (options?: QueryOptions<GetClosestStoreForBannerQuery, GetClosestStoreForBannerQueryVariables>): QueryResult<GetClosestStoreForBannerQuery, GetClosestStoreForBannerQueryVariables> => useQuery(GetClosestStoreForBannerDocument, options);
/**
 * Suits a position that becomes known later: the query is sent when the returned function is
 * called with it. The declared states are `empty` and `complete`, so callers see either no data or
 * all of it.
 */
export const useGetClosestStoreForBannerLazyQuery = (options?: useLazyQuery.Options<GetClosestStoreForBannerQuery, GetClosestStoreForBannerQueryVariables>): useLazyQuery.ResultTuple<GetClosestStoreForBannerQuery, GetClosestStoreForBannerQueryVariables, 'empty' | 'complete'> => useLazyQuery<GetClosestStoreForBannerQuery, GetClosestStoreForBannerQueryVariables>(GetClosestStoreForBannerDocument, options as never) as never;
