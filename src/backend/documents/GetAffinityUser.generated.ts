// Made by "npm run generate" from GetAffinityUser.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * The query takes no variables: with `never` as the value type, an object with any property does
 * not compile.
 */
export type GetAffinityUserQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The lists can be null, and so can each entry in them, so a caller has to check both before
 * reading a field. `categories` and `preferences` are independent: one may be null while the other
 * is filled. In `preferences`, `view` sits one level deeper, on the entries of `items`.
 */
export type GetAffinityUserQuery = { affinityUser: { categories: Array<{ key: string | null, slug: string | null, name: string | null, view: number | null } | null> | null, preferences: Array<{ key: string | null, items: Array<{ view: number | null } | null> | null } | null> | null } | null };
/**
 * No argument says whose affinities are meant, so by Apollo's default the cache has a single
 * `affinityUser` field, whoever is asking. A field added to the selection must also appear in the
 * type above, which generating again takes care of.
 */
export const GetAffinityUserDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetAffinityUser"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"affinityUser"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"categories"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"key"}},{"kind":"Field","name":{"kind":"Name","value":"slug"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"view"}}]}},{"kind":"Field","name":{"kind":"Name","value":"preferences"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"key"}},{"kind":"Field","name":{"kind":"Name","value":"items"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"view"}}]}}]}}]}}]}}]} as unknown as DocumentNode<GetAffinityUserQuery, GetAffinityUserQueryVariables>;
/**
 * Can be called without options, since there are no variables to pass.
 */
export const useGetAffinityUserQuery = (options?: QueryOptions<GetAffinityUserQuery, GetAffinityUserQueryVariables>): QueryResult<GetAffinityUserQuery, GetAffinityUserQueryVariables> => useQuery(GetAffinityUserDocument, options);
/**
 * For a read that starts on demand: the query waits until the returned function is called. The
 * `never` casts keep the compiler from comparing this signature with that of Apollo's hook, so a
 * mismatch between them would not show up as a type error.
 */
export const useGetAffinityUserLazyQuery = (options?: useLazyQuery.Options<GetAffinityUserQuery, GetAffinityUserQueryVariables>): useLazyQuery.ResultTuple<GetAffinityUserQuery, GetAffinityUserQueryVariables, 'empty' | 'complete'> => useLazyQuery<GetAffinityUserQuery, GetAffinityUserQueryVariables>(GetAffinityUserDocument, options as never) as never;
