// Made by "npm run generate" from GetUserOCLCards.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * No variables are accepted, so a caller cannot ask for a particular card here; it has to pick one
 * from the returned list.
 */
export type GetUserOclCardsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The list, an entry and its cardNumber can each be null. { oclCards: [null, { __typename:
 * 'OclCard', cardNumber: null }] } is a valid result with length 2 and no usable number, so filter
 * before counting or indexing.
 */
export type GetUserOclCardsQuery = { oclCards: Array<{ __typename: 'OclCard', cardNumber: string | null } | null> | null };
/**
 * The operation is named GetUserOCLCards, with OCL in capitals, while the TypeScript names use
 * Ocl. Code that refers to the query by its string name, such as a refetchQueries entry, must use
 * the capitalised form.
 */
export const GetUserOclCardsDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetUserOCLCards"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"oclCards"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"Field","name":{"kind":"Name","value":"cardNumber"}}]}}]}}]} as unknown as DocumentNode<GetUserOclCardsQuery, GetUserOclCardsQueryVariables>;
export const useGetUserOclCardsQuery = (options?: QueryOptions<GetUserOclCardsQuery, GetUserOclCardsQueryVariables>): QueryResult<GetUserOclCardsQuery, GetUserOclCardsQueryVariables> => useQuery(GetUserOclCardsDocument, options);
/**
 * Returns a tuple of the execute function and the result state. The 'empty' | 'complete' argument
 * limits data to undefined or a full result, with no partial state.
 */
export const useGetUserOclCardsLazyQuery = (options?: useLazyQuery.Options<GetUserOclCardsQuery, GetUserOclCardsQueryVariables>): useLazyQuery.ResultTuple<GetUserOclCardsQuery, GetUserOclCardsQueryVariables, 'empty' | 'complete'> => useLazyQuery<GetUserOclCardsQuery, GetUserOclCardsQueryVariables>(GetUserOclCardsDocument, options as never) as never;
