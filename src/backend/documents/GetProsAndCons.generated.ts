// Made by "npm run generate" from GetProsAndCons.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Names the one product that is asked about; several products take several queries.
 */
export type GetProsAndConsQueryVariables = Exact<{
  /**
   * A string, as the document declares `String!`, so a numeric id must be converted first.
   */
  productId: string;
}>;


/**
 * `pros` and `cons` have the same shape, and either can be null without the other. Null can also
 * stand for an entry, for its `reviews` and for a single review in them, so filter at each level.
 * `mentions` is a number of its own and need not equal the length of `reviews`.
 */
export type GetProsAndConsQuery = { prosAndCons: { pros: Array<{ feature: string | null, reviews: Array<string | null> | null, mentions: number | null } | null> | null, cons: Array<{ feature: string | null, reviews: Array<string | null> | null, mentions: number | null } | null> | null } | null };
/**
 * Nothing in the selection is an `id`, so by default Apollo's cache does not store these objects
 * on their own but under the `prosAndCons` field with its argument. The results of two products
 * therefore stay apart. If an `id` were selected, objects with the same type and id would be
 * merged.
 */
export const GetProsAndConsDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetProsAndCons"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"productId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"prosAndCons"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"productId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"productId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"pros"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"feature"}},{"kind":"Field","name":{"kind":"Name","value":"reviews"}},{"kind":"Field","name":{"kind":"Name","value":"mentions"}}]}},{"kind":"Field","name":{"kind":"Name","value":"cons"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"feature"}},{"kind":"Field","name":{"kind":"Name","value":"reviews"}},{"kind":"Field","name":{"kind":"Name","value":"mentions"}}]}}]}}]}}]} as unknown as DocumentNode<GetProsAndConsQuery, GetProsAndConsQueryVariables>;
/**
 * The product id travels in `options`, which the signature leaves optional, so it is up to the
 * caller to pass it.
 */
export const useGetProsAndConsQuery = (options?: QueryOptions<GetProsAndConsQuery, GetProsAndConsQueryVariables>): QueryResult<GetProsAndConsQuery, GetProsAndConsQueryVariables> => useQuery(GetProsAndConsDocument, options);
/**
 * Useful where the answer is wanted only after some action, because rendering alone sends nothing.
 * It bypasses the app's `useQuery` and hands the options to Apollo's hook unchanged.
 */
export const useGetProsAndConsLazyQuery = (options?: useLazyQuery.Options<GetProsAndConsQuery, GetProsAndConsQueryVariables>): useLazyQuery.ResultTuple<GetProsAndConsQuery, GetProsAndConsQueryVariables, 'empty' | 'complete'> => useLazyQuery<GetProsAndConsQuery, GetProsAndConsQueryVariables>(GetProsAndConsDocument, options as never) as never;
