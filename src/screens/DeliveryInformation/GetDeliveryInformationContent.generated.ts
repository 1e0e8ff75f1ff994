// Made by "npm run generate" from GetDeliveryInformationContent.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * The query takes no variables: as each string key is typed never, an object with a property of
 * its own does not type-check.
 */
export type GetDeliveryInformationContentQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Null can turn up at each level by itself: the whole field, the list, an entry in it and the
 * fields of an entry. Readers have to allow for it at each step down.
 */
export type GetDeliveryInformationContentQuery = { cmsDeliveryInformation: { results: Array<{ id: string | null, title: string | null, content: string | null } | null> | null } | null };
/**
 * The query as a parsed tree, so no GraphQL text is parsed at run time. Its selections have to
 * match the result type above by themselves, since the cast through unknown keeps the compiler
 * from comparing the two.
 */
export const GetDeliveryInformationContentDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetDeliveryInformationContent"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"cmsDeliveryInformation"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"results"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"content"}}]}}]}}]}}]} as unknown as DocumentNode<GetDeliveryInformationContentQuery, GetDeliveryInformationContentQueryVariables>;
/**
 * Ties the document and its types to the app's own useQuery, so callers pass nothing but options.
 */
export const useGetDeliveryInformationContentQuery = (options?: QueryOptions<GetDeliveryInformationContentQuery, GetDeliveryInformationContentQueryVariables>): QueryResult<GetDeliveryInformationContentQuery, GetDeliveryInformationContentQueryVariables> => useQuery(GetDeliveryInformationContentDocument, options);
/**
 * Unlike the hook above, this one goes straight to Apollo's useLazyQuery, and it sends nothing
 * until the returned function is called. The casts to never switch off checking of the options and
 * the result inside.
 */
export const useGetDeliveryInformationContentLazyQuery = (options?: useLazyQuery.Options<GetDeliveryInformationContentQuery, GetDeliveryInformationContentQueryVariables>): useLazyQuery.ResultTuple<GetDeliveryInformationContentQuery, GetDeliveryInformationContentQueryVariables, 'empty' | 'complete'> => useLazyQuery<GetDeliveryInformationContentQuery, GetDeliveryInformationContentQueryVariables>(GetDeliveryInformationContentDocument, options as never) as never;
