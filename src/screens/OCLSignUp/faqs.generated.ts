// Made by "npm run generate" from faqs.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * The query takes no variables: with never as the value type, passing any key is a type error.
 */
export type GetOclFaQsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Null is possible at every level: the field, the list, an entry and each of its texts. Readers
 * must check each step, as ClubQuestions does.
 */
export type GetOclFaQsQuery = { cmsOclFAQs: { results: Array<{ id: string | null, title: string | null, content: string | null } | null> | null } | null };
/**
 * The query as a ready syntax tree, so nothing is parsed at run time. The cast goes through
 * unknown to attach the result and variable types to a plain object.
 */
export const GetOclFaQsDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetOclFAQs"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"cmsOclFAQs"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"results"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"content"}}]}}]}}]}}]} as unknown as DocumentNode<GetOclFaQsQuery, GetOclFaQsQueryVariables>;
/**
 * Runs as soon as the component renders, with the document already filled in.
 */
export const useGetOclFaQsQuery = (options?: QueryOptions<GetOclFaQsQuery, GetOclFaQsQueryVariables>): QueryResult<GetOclFaQsQuery, GetOclFaQsQueryVariables> => useQuery(GetOclFaQsDocument, options);
/**
 * Sends nothing until the returned function is called. The casts only adapt types and change
 * nothing at run time.
 */
export const useGetOclFaQsLazyQuery = (options?: useLazyQuery.Options<GetOclFaQsQuery, GetOclFaQsQueryVariables>): useLazyQuery.ResultTuple<GetOclFaQsQuery, GetOclFaQsQueryVariables, 'empty' | 'complete'> => useLazyQuery<GetOclFaQsQuery, GetOclFaQsQueryVariables>(GetOclFaQsDocument, options as never) as never;
