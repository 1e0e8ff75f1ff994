// Made by "npm run generate" from orderSummary.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type GetCheckoutDataForCheckoutOrderSummaryQueryVariables = Exact<{
  checkoutId: string;
}>;


export type GetCheckoutDataForCheckoutOrderSummaryQuery = { checkout: { id: string | null, basketId: string | null, location:
      | { type: string | null, address: { addressLine1: string | null, postalCode: string | null } | null, deliveryOption: { id: string | null, price: { amount: string | null } | null } | null }
      | { type: string | null, deliveryOption: { id: string | null, price: { amount: string | null } | null } | null }
     | null } | null };
export const GetCheckoutDataForCheckoutOrderSummaryDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetCheckoutDataForCheckoutOrderSummary"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"checkoutId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"checkout"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"checkoutId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"checkoutId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"basketId"}},{"kind":"Field","name":{"kind":"Name","value":"location"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"deliveryOption"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"price"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"amount"}}]}}]}},{"kind":"InlineFragment","typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"CheckoutDeliveryLocation"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"address"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"addressLine1"}},{"kind":"Field","name":{"kind":"Name","value":"postalCode"}}]}}]}}]}}]}}]}}]} as unknown as DocumentNode<GetCheckoutDataForCheckoutOrderSummaryQuery, GetCheckoutDataForCheckoutOrderSummaryQueryVariables>;
export const useGetCheckoutDataForCheckoutOrderSummaryQuery = (options?: QueryOptions<GetCheckoutDataForCheckoutOrderSummaryQuery, GetCheckoutDataForCheckoutOrderSummaryQueryVariables>): QueryResult<GetCheckoutDataForCheckoutOrderSummaryQuery, GetCheckoutDataForCheckoutOrderSummaryQueryVariables> => useQuery(GetCheckoutDataForCheckoutOrderSummaryDocument, options);
export const useGetCheckoutDataForCheckoutOrderSummaryLazyQuery = (options?: useLazyQuery.Options<GetCheckoutDataForCheckoutOrderSummaryQuery, GetCheckoutDataForCheckoutOrderSummaryQueryVariables>): useLazyQuery.ResultTuple<GetCheckoutDataForCheckoutOrderSummaryQuery, GetCheckoutDataForCheckoutOrderSummaryQueryVariables, 'empty' | 'complete'> => useLazyQuery<GetCheckoutDataForCheckoutOrderSummaryQuery, GetCheckoutDataForCheckoutOrderSummaryQueryVariables>(GetCheckoutDataForCheckoutOrderSummaryDocument, options as never) as never;
