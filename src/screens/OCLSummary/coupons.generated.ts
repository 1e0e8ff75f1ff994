// Made by "npm run generate" from coupons.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * The document declares the card number as non-null too, so a caller that does not know it yet has
 * to hold the query back.
 */
export type GetOclCouponsQueryVariables = Exact<{
  cardNumber: string;
}>;


/**
 * Null can occur at three levels: the list, an entry and each field of an entry. The dates are
 * plain strings, not parsed here.
 */
export type GetOclCouponsQuery = { oclCoupons: Array<{ couponNumber: string | null, couponStatus: string | null, couponAmount: number | null, couponStartDate: string | null, couponExpirationDate: string | null, couponCurrencyCode: string | null, couponUsedDate: string | null } | null> | null };
/**
 * The query is stored already parsed. The cast ties it to the two types above without checking
 * them against its selections, so a field edited by hand in one place only would still compile.
 * Change coupons.graphql and generate again.
 */
export const GetOclCouponsDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetOCLCoupons"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"cardNumber"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"oclCoupons"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"cardNumber"},"value":{"kind":"Variable","name":{"kind":"Name","value":"cardNumber"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"couponNumber"}},{"kind":"Field","name":{"kind":"Name","value":"couponStatus"}},{"kind":"Field","name":{"kind":"Name","value":"couponAmount"}},{"kind":"Field","name":{"kind":"Name","value":"couponStartDate"}},{"kind":"Field","name":{"kind":"Name","value":"couponExpirationDate"}},{"kind":"Field","name":{"kind":"Name","value":"couponCurrencyCode"}},{"kind":"Field","name":{"kind":"Name","value":"couponUsedDate"}}]}}]}}]} as unknown as DocumentNode<GetOclCouponsQuery, GetOclCouponsQueryVariables>;
/**
 * Runs through the app's own useQuery, while the lazy variant calls Apollo's hook directly.
 */
export const useGetOclCouponsQuery = (options?: QueryOptions<GetOclCouponsQuery, GetOclCouponsQueryVariables>): QueryResult<GetOclCouponsQuery, GetOclCouponsQueryVariables> => useQuery(GetOclCouponsDocument, options);
/**
 * Sends nothing until the returned function is called. The casts to never switch off type checking
 * here, so the declared result type is a promise to callers that the compiler has not verified.
 */
export const useGetOclCouponsLazyQuery = (options?: useLazyQuery.Options<GetOclCouponsQuery, GetOclCouponsQueryVariables>): useLazyQuery.ResultTuple<GetOclCouponsQuery, GetOclCouponsQueryVariables, 'empty' | 'complete'> => useLazyQuery<GetOclCouponsQuery, GetOclCouponsQueryVariables>(GetOclCouponsDocument, options as never) as never;
