// Made by "npm run generate" from GetUserDataForPayments.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Mapping each key to never means an empty object fits, while { id: "1" } does not compile: the
 * query takes no input.
 */
export type GetUserDataForPaymentsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Null can occur at two levels, the user and each field. With a null userData, userData?.email
 * gives undefined; with a user lacking an address it gives null.
 */
export type GetUserDataForPaymentsQuery = { userData: { id: string | null, atgId: string | null, ochId: string | null, ochIdHash: string | null, firstName: string | null, lastName: string | null, email: string | null, mobileNumber: string | null } | null };
/**
 * The query is stored as a ready syntax tree, so no text is parsed at run time. The cast through
 * unknown attaches the result and variable types without comparing them with the selections, so a
 * field changed here by hand would leave the type above wrong.
 */
export const GetUserDataForPaymentsDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetUserDataForPayments"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userData"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"atgId"}},{"kind":"Field","name":{"kind":"Name","value":"ochId"}},{"kind":"Field","name":{"kind":"Name","value":"ochIdHash"}},{"kind":"Field","name":{"kind":"Name","value":"firstName"}},{"kind":"Field","name":{"kind":"Name","value":"lastName"}},{"kind":"Field","name":{"kind":"Name","value":"email"}},{"kind":"Field","name":{"kind":"Name","value":"mobileNumber"}}]}}]}}]} as unknown as DocumentNode<GetUserDataForPaymentsQuery, GetUserDataForPaymentsQueryVariables>;
/**
 * Goes through the project's own useQuery wrapper, unlike the lazy hook below.
 */
export const useGetUserDataForPaymentsQuery = (options?: QueryOptions<GetUserDataForPaymentsQuery, GetUserDataForPaymentsQueryVariables>): QueryResult<GetUserDataForPaymentsQuery, GetUserDataForPaymentsQueryVariables> => useQuery(GetUserDataForPaymentsDocument, options);
/**
 * Calls Apollo directly and sends nothing until the returned execute function is called. Both
 * never casts switch off checking inside the body, so the written signature is what callers are
 * checked against.
 */
export const useGetUserDataForPaymentsLazyQuery = (options?: useLazyQuery.Options<GetUserDataForPaymentsQuery, GetUserDataForPaymentsQueryVariables>): useLazyQuery.ResultTuple<GetUserDataForPaymentsQuery, GetUserDataForPaymentsQueryVariables, 'empty' | 'complete'> => useLazyQuery<GetUserDataForPaymentsQuery, GetUserDataForPaymentsQueryVariables>(GetUserDataForPaymentsDocument, options as never) as never;
