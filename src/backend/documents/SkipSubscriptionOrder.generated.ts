// Made by "npm run generate" from SkipSubscriptionOrder.graphql.
import { useMutation } from '@apollo/client/react';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Exact keeps the keys as listed and leaves orderId required, so an empty variables object does
 * not compile.
 */
export type SkipSubscriptionOrderMutationVariables = Exact<{
  /**
   * Matches the non-null String in the document. An empty string still passes both checks.
   */
  orderId: string;
}>;


/**
 * The response carries just an id, and that can be null, as can the object around it. A finished
 * call with null data is thus possible, so check the payload before reporting success.
 */
export type SkipSubscriptionOrderMutation = { subscriptionsSkipOrder: { id: string | null } | null };
/**
 * Since nothing but id is selected, the response brings no new dates or status for the cache.
 * Screens showing the order need a refetch or a cache update.
 */
export const SkipSubscriptionOrderDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SkipSubscriptionOrder"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"orderId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"subscriptionsSkipOrder"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"orderId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"orderId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}}]} as unknown as DocumentNode<SkipSubscriptionOrderMutation, SkipSubscriptionOrderMutationVariables>;
/**
 * Rendering sends nothing; the mutation runs when the first element of the returned tuple is
 * called, with orderId in its variables.
 */
export const useSkipSubscriptionOrderMutation = (options?: useMutation.Options<SkipSubscriptionOrderMutation, SkipSubscriptionOrderMutationVariables>): useMutation.ResultTuple<SkipSubscriptionOrderMutation, SkipSubscriptionOrderMutationVariables> => useMutation<SkipSubscriptionOrderMutation, SkipSubscriptionOrderMutationVariables>(SkipSubscriptionOrderDocument, options as never) as never;
