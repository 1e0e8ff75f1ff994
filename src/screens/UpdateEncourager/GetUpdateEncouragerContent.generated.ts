// Made by "npm run generate" from GetUpdateEncouragerContent.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * The query takes no variables. An empty object fits this type, but any named variable is a type
 * error because its value would have to be never.
 */
export type GetUpdateEncouragerContentQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Null can occur at two levels: the whole content may be missing, or a single text within it. A
 * caller has to allow for both.
 */
export type GetUpdateEncouragerContentQuery = { cmsAppUpdateEncourager: { title: string | null, content: string | null, link: string | null } | null };
/**
 * The query is stored already parsed, so no GraphQL text has to be parsed at run time. The cast
 * attaches the result and variable types, which the hooks below take over.
 */
export const GetUpdateEncouragerContentDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetUpdateEncouragerContent"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"cmsAppUpdateEncourager"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"content"}},{"kind":"Field","name":{"kind":"Name","value":"link"}}]}}]}}]} as unknown as DocumentNode<GetUpdateEncouragerContentQuery, GetUpdateEncouragerContentQueryVariables>;
/**
 * Goes through the app's own useQuery, and the request needs no options because there are no
 * variables.
 */
export const useGetUpdateEncouragerContentQuery = (options?: QueryOptions<GetUpdateEncouragerContentQuery, GetUpdateEncouragerContentQueryVariables>): QueryResult<GetUpdateEncouragerContentQuery, GetUpdateEncouragerContentQueryVariables> => useQuery(GetUpdateEncouragerContentDocument, options);
/**
 * Calls Apollo's hook directly, unlike the one above, and sends nothing until the function it
 * returns is called.
 */
export const useGetUpdateEncouragerContentLazyQuery = (options?: useLazyQuery.Options<GetUpdateEncouragerContentQuery, GetUpdateEncouragerContentQueryVariables>): useLazyQuery.ResultTuple<GetUpdateEncouragerContentQuery, GetUpdateEncouragerContentQueryVariables, 'empty' | 'complete'> => useLazyQuery<GetUpdateEncouragerContentQuery, GetUpdateEncouragerContentQueryVariables>(GetUpdateEncouragerContentDocument, options as never) as never;
