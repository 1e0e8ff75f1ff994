// Made by "npm run generate" from cmsWelcomeBanner.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Takes no input, so a caller cannot select a banner by id or language through variables.
 */
export type CmsWelcomeBannerQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * A null banner and a banner with isEnabled false are separate cases, and isEnabled may also be
 * null. Comparing with === true covers all three by showing the banner for an explicit yes alone.
 * The texts are nullable one by one, so an enabled banner can still lack a title, buttonText or
 * promotionalCode.
 */
export type CmsWelcomeBannerQuery = { cmsWelcomeBanner: { id: string | null, title: string | null, subtitle: string | null, buttonText: string | null, promotionalCode: string | null, accessibilityDescription: string | null, isEnabled: boolean | null } | null };
/**
 * Operation and root field share the name cmsWelcomeBanner. isEnabled is selected as ordinary
 * data, not used as a filter, so the decision to show the banner is left to the reader of the
 * result.
 */
export const CmsWelcomeBannerDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"cmsWelcomeBanner"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"cmsWelcomeBanner"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"subtitle"}},{"kind":"Field","name":{"kind":"Name","value":"buttonText"}},{"kind":"Field","name":{"kind":"Name","value":"promotionalCode"}},{"kind":"Field","name":{"kind":"Name","value":"accessibilityDescription"}},{"kind":"Field","name":{"kind":"Name","value":"isEnabled"}}]}}]}}]} as unknown as DocumentNode<CmsWelcomeBannerQuery, CmsWelcomeBannerQueryVariables>;
/**
 * Hands the document to the shared wrapper, which infers both types from it.
 */
export const useCmsWelcomeBannerQuery = (options?: QueryOptions<CmsWelcomeBannerQuery, CmsWelcomeBannerQueryVariables>): QueryResult<CmsWelcomeBannerQuery, CmsWelcomeBannerQueryVariables> => useQuery(CmsWelcomeBannerDocument, options);
/**
 * The explicit type arguments repeat those of the document, because the never casts leave nothing
 * to infer from options.
 */
export const useCmsWelcomeBannerLazyQuery = (options?: useLazyQuery.Options<CmsWelcomeBannerQuery, CmsWelcomeBannerQueryVariables>): useLazyQuery.ResultTuple<CmsWelcomeBannerQuery, CmsWelcomeBannerQueryVariables, 'empty' | 'complete'> => useLazyQuery<CmsWelcomeBannerQuery, CmsWelcomeBannerQueryVariables>(CmsWelcomeBannerDocument, options as never) as never;
