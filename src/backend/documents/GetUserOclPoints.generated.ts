// Made by "npm run generate" from GetUserOclPoints.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Only an object without properties fits, which matches the document below: it declares no
 * variables.
 */
export type GetUserOclPointsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * A null oclPoints and a null availablePoints both mean there is no number, which differs from a
 * balance of 0. Test against null, since a truthiness check would treat 0 as missing.
 */
export type GetUserOclPointsQuery = { oclPoints: { __typename: 'OclPoints', availablePoints: number | null } | null };
/**
 * __typename is selected explicitly, which is why the result type lists it as the literal
 * 'OclPoints'. Dropping it from the selection without regenerating would leave the type promising
 * a field that the query does not ask for.
 */
export const GetUserOclPointsDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetUserOclPoints"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"oclPoints"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"Field","name":{"kind":"Name","value":"availablePoints"}}]}}]}}]} as unknown as DocumentNode<GetUserOclPointsQuery, GetUserOclPointsQueryVariables>;
/**
 * Runs as part of rendering the component, through the shared wrapper, with options handed on
 * unchanged.
 */
export const useGetUserOclPointsQuery = (options?: QueryOptions<GetUserOclPointsQuery, GetUserOclPointsQueryVariables>): QueryResult<GetUserOclPointsQuery, GetUserOclPointsQueryVariables> => useQuery(GetUserOclPointsDocument, options);
/**
 * Does not pass through the shared wrapper, so whatever that adds does not apply here. The request
 * waits for a call to execute.
 */
export const useGetUserOclPointsLazyQuery = (options?: useLazyQuery.Options<GetUserOclPointsQuery, GetUserOclPointsQueryVariables>): useLazyQuery.ResultTuple<GetUserOclPointsQuery, GetUserOclPointsQueryVariables, 'empty' | 'complete'> => useLazyQuery<GetUserOclPointsQuery, GetUserOclPointsQueryVariables>(GetUserOclPointsDocument, options as never) as never;
