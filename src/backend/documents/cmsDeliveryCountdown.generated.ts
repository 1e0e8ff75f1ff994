// Made by "npm run generate" from cmsDeliveryCountdown.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * An empty object is the one shape that fits, in line with a document that has no variable
 * definitions.
 */
export type CmsDeliveryCountdownQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Both cmsDeliveryInformation and countdown can be null before any field is reached. hidden can be
 * null too, so !hidden counts null as visible while hidden === false does not. The two numbers
 * come without a unit in their type.
 */
export type CmsDeliveryCountdownQuery = { cmsDeliveryInformation: { countdown: { hidden: boolean | null, countdownLength: number | null, endTime: number | null } | null } | null };
/**
 * The operation is called cmsDeliveryCountdown but the root field is cmsDeliveryInformation. Use
 * the first when naming the query and the second when reading data or the cache.
 */
export const CmsDeliveryCountdownDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"cmsDeliveryCountdown"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"cmsDeliveryInformation"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"countdown"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"hidden"}},{"kind":"Field","name":{"kind":"Name","value":"countdownLength"}},{"kind":"Field","name":{"kind":"Name","value":"endTime"}}]}}]}}]}}]} as unknown as DocumentNode<CmsDeliveryCountdownQuery, CmsDeliveryCountdownQueryVariables>;
/**
 * The result is a snapshot from the time of the response. countdownLength and endTime do not tick
 * down, so a running display needs its own timer.
 */
export const useCmsDeliveryCountdownQuery = (options?: QueryOptions<CmsDeliveryCountdownQuery, CmsDeliveryCountdownQueryVariables>): QueryResult<CmsDeliveryCountdownQuery, CmsDeliveryCountdownQueryVariables> => useQuery(CmsDeliveryCountdownDocument, options);
/**
 * Waits for execute, then fills the second element of the tuple with the same nested result.
 */
export const useCmsDeliveryCountdownLazyQuery = (options?: useLazyQuery.Options<CmsDeliveryCountdownQuery, CmsDeliveryCountdownQueryVariables>): useLazyQuery.ResultTuple<CmsDeliveryCountdownQuery, CmsDeliveryCountdownQueryVariables, 'empty' | 'complete'> => useLazyQuery<CmsDeliveryCountdownQuery, CmsDeliveryCountdownQueryVariables>(CmsDeliveryCountdownDocument, options as never) as never;
