// Made by "npm run generate" from Checkout.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * What the caller has to supply. These types, the document and the hooks come from the same
 * source, so change Checkout.graphql and generate again rather than editing one of them here.
 */
export type CheckoutQueryVariables = Exact<{
  /**
   * Required here and declared `String!` in the document, so neither null nor undefined will do.
   */
  checkoutId: string;
}>;


/**
 * Null can occur at each level: no checkout, a checkout without a customer, or a customer without
 * either id. Check each step before reading on.
 */
export type CheckoutQuery = { checkout: { id: string | null, basketId: string | null, customer: { customerId: string | null, ochId: string | null } | null } | null };
/**
 * The query as a ready syntax tree, so nothing is parsed at run time. The cast goes through
 * `unknown` and ties the result and variable types to it; the compiler does not check that they
 * fit the selection.
 */
export const CheckoutDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"Checkout"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"checkoutId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"checkout"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"checkoutId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"checkoutId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"basketId"}},{"kind":"Field","name":{"kind":"Name","value":"customer"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"customerId"}},{"kind":"Field","name":{"kind":"Name","value":"ochId"}}]}}]}}]}}]} as unknown as DocumentNode<CheckoutQuery, CheckoutQueryVariables>;
/**
 * Goes through the app's own `useQuery`, not directly to Apollo's hook.
 */
export const useCheckoutQuery = (options?: QueryOptions<CheckoutQuery, CheckoutQueryVariables>): QueryResult<CheckoutQuery, CheckoutQueryVariables> => useQuery(CheckoutDocument, options);
/**
 * Sends nothing until the function that comes first in the returned tuple is called. This one
 * calls Apollo's hook directly, so what `@/backend/useQuery` adds does not apply here.
 */
export const useCheckoutLazyQuery = (options?: useLazyQuery.Options<CheckoutQuery, CheckoutQueryVariables>): useLazyQuery.ResultTuple<CheckoutQuery, CheckoutQueryVariables, 'empty' | 'complete'> => useLazyQuery<CheckoutQuery, CheckoutQueryVariables>(CheckoutDocument, options as never) as never;
