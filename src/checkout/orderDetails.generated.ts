// Made by "npm run generate" from orderDetails.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type GetCheckoutOrderDetailsQueryVariables = Exact<{
  checkoutId: string;
}>;


export type GetCheckoutOrderDetailsQuery = { checkout: { id: string | null, orderId: string | null, customer: { email: string | null } | null } | null };
export const GetCheckoutOrderDetailsDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetCheckoutOrderDetails"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"checkoutId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"checkout"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"checkoutId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"checkoutId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"orderId"}},{"kind":"Field","name":{"kind":"Name","value":"customer"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"email"}}]}}]}}]}}]} as unknown as DocumentNode<GetCheckoutOrderDetailsQuery, GetCheckoutOrderDetailsQueryVariables>;
export const useGetCheckoutOrderDetailsQuery = (options?: QueryOptions<GetCheckoutOrderDetailsQuery, GetCheckoutOrderDetailsQueryVariables>): QueryResult<GetCheckoutOrderDetailsQuery, GetCheckoutOrderDetailsQueryVariables> => useQuery(GetCheckoutOrderDetailsDocument, options);
export const useGetCheckoutOrderDetailsLazyQuery = (options?: useLazyQuery.Options<GetCheckoutOrderDetailsQuery, GetCheckoutOrderDetailsQueryVariables>): useLazyQuery.ResultTuple<GetCheckoutOrderDetailsQuery, GetCheckoutOrderDetailsQueryVariables, 'empty' | 'complete'> => useLazyQuery<GetCheckoutOrderDetailsQuery, GetCheckoutOrderDetailsQueryVariables>(GetCheckoutOrderDetailsDocument, options as never) as never;
