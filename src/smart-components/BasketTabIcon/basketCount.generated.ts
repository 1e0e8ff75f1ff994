// Made by "npm run generate" from basketCount.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * The id is required, like the non-null String in the document below. BasketTabIcon keeps to this
 * by mounting the query only when there is a basket id, and shows a count of 0 otherwise.
 */
export type FetchNativeBasketCountQueryVariables = Exact<{
  basketId: string;
}>;


/**
 * Both the basket and its count can be null, so a reader needs optional chaining as well as a
 * default.
 */
export type FetchNativeBasketCountQuery = { nativeBasket: { id: string | null, totalItems: number | null } | null };

/**
 * Holds no id, because the reader names the cache entry itself through the "from" option of
 * useFragment.
 */
export type BasketCountFragment = { totalItems: number | null };
/**
 * The query is stored as a syntax tree, so no GraphQL text has to be parsed at run time. The
 * double cast attaches the result and variable types, which the plain object does not carry.
 */
export const FetchNativeBasketCountDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"FetchNativeBasketCount"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"basketId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"nativeBasket"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"basketId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"basketId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"totalItems"}}]}}]}}]} as unknown as DocumentNode<FetchNativeBasketCountQuery, FetchNativeBasketCountQueryVariables>;
/**
 * Goes through the app's own useQuery, while the lazy variant below calls Apollo's hook directly.
 */
export const useFetchNativeBasketCountQuery = (options?: QueryOptions<FetchNativeBasketCountQuery, FetchNativeBasketCountQueryVariables>): QueryResult<FetchNativeBasketCountQuery, FetchNativeBasketCountQueryVariables> => useQuery(FetchNativeBasketCountDocument, options);
/**
 * The casts to never switch off type checks inside, so the declared signature is what callers are
 * checked against.
 */
export const useFetchNativeBasketCountLazyQuery = (options?: useLazyQuery.Options<FetchNativeBasketCountQuery, FetchNativeBasketCountQueryVariables>): useLazyQuery.ResultTuple<FetchNativeBasketCountQuery, FetchNativeBasketCountQueryVariables, 'empty' | 'complete'> => useLazyQuery<FetchNativeBasketCountQuery, FetchNativeBasketCountQueryVariables>(FetchNativeBasketCountDocument, options as never) as never;
/**
 * BasketIcon reads this against one cached basket and renders again when totalItems changes there.
 */
export const BasketCountFragmentDocument = {"kind":"Document","definitions":[{"kind":"FragmentDefinition","name":{"kind":"Name","value":"BasketCount"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"NativeBasket"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"totalItems"}}]}}]} as unknown as DocumentNode<BasketCountFragment>;
