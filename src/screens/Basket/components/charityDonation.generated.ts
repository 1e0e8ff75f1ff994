// Made by "npm run generate" from charityDonation.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * The operation declares basketId as a non-null String, so the type accepts neither null nor an
 * omitted id.
 */
export type GetCharityDonationDataQueryQueryVariables = Exact<{
  basketId: string;
}>;


/**
 * Null can occur at every level, so a reader has to check the basket, the donation and the single
 * field in turn. The image list needs two checks, because the array may be null and so may an
 * entry in it: `images: [null, { alt: null, src: null }]` fits this type.
 */
export type GetCharityDonationDataQueryQuery = { nativeBasket: { id: string | null, charityDonation: { id: string | null, skuId: string | null, title: string | null, subtitle: string | null, description: string | null, images: Array<{ alt: string | null, src: string | null } | null> | null } | null } | null };
/**
 * The query is stored as a syntax tree that is already parsed, so no query text has to be parsed
 * when the app runs. The cast through unknown ties the tree to the result and variable types
 * without the compiler comparing them. A field added to one by hand would therefore not show up in
 * the other, which is why changes belong in the .graphql source.
 */
export const GetCharityDonationDataQueryDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetCharityDonationDataQuery"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"basketId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"nativeBasket"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"basketId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"basketId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"charityDonation"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"skuId"}},{"kind":"Field","name":{"kind":"Name","value":"images"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"alt"}},{"kind":"Field","name":{"kind":"Name","value":"src"}}]}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"subtitle"}},{"kind":"Field","name":{"kind":"Name","value":"description"}}]}}]}}]}}]} as unknown as DocumentNode<GetCharityDonationDataQueryQuery, GetCharityDonationDataQueryQueryVariables>;
/**
 * Runs the document through the app's own useQuery instead of Apollo's. The options may be left
 * out as far as the compiler is concerned, but the query needs a basketId in its variables.
 */
export const useGetCharityDonationDataQueryQuery = (options?: QueryOptions<GetCharityDonationDataQueryQuery, GetCharityDonationDataQueryQueryVariables>): QueryResult<GetCharityDonationDataQueryQuery, GetCharityDonationDataQueryQueryVariables> => useQuery(GetCharityDonationDataQueryDocument, options);
/**
 * Unlike the hook above, this one sends nothing until the function in the returned tuple is
 * called. The states 'empty' and 'complete' tell callers that data is either absent or whole,
 * never partial. Both casts to never switch off type checking in the body, so the declared
 * signature is what callers rely on.
 */
export const useGetCharityDonationDataQueryLazyQuery = (options?: useLazyQuery.Options<GetCharityDonationDataQueryQuery, GetCharityDonationDataQueryQueryVariables>): useLazyQuery.ResultTuple<GetCharityDonationDataQueryQuery, GetCharityDonationDataQueryQueryVariables, 'empty' | 'complete'> => useLazyQuery<GetCharityDonationDataQueryQuery, GetCharityDonationDataQueryQueryVariables>(GetCharityDonationDataQueryDocument, options as never) as never;
