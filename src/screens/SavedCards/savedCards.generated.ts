// Made by "npm run generate" from savedCards.graphql.
import { useMutation } from '@apollo/client/react';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type RemoveCardMutationVariables = Exact<{
  /**
   * Required and never null, to match the non-null String that RemoveCardDocument declares for
   * this variable.
   */
  cardId: string;
}>;


/**
 * Null is possible at two levels, the removeCard field and the id inside it, so a caller has to
 * allow for both before it uses the id.
 */
export type RemoveCardMutation = { removeCard: { id: string | null } | null };

export type PreferredCardMutationVariables = Exact<{
  cardId: string;
}>;


/**
 * Only the id comes back, not the card's new preferred flag. The list must be read again to show
 * the change, for example with the refetch of useSavedPaymentMethods.
 */
export type PreferredCardMutation = { preferredCard: { id: string | null } | null };
/**
 * The mutation as a ready-made syntax tree, so no query text has to be parsed at run time. It
 * passes cardId on to the removeCard field and selects the id. The cast ties the result and
 * variable types to the document, and they must agree with the tree, since the compiler cannot
 * compare the two.
 */
export const RemoveCardDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"RemoveCard"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"cardId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"removeCard"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"cardId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"cardId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}}]} as unknown as DocumentNode<RemoveCardMutation, RemoveCardMutationVariables>;
/**
 * The casts to never silence type checks inside the arrow function only; callers are still held to
 * the declared options and result. A call through this hook does not join the card queue in
 * useSavedPaymentMethods, which sends the document itself.
 */
export const useRemoveCardMutation = (options?: useMutation.Options<RemoveCardMutation, RemoveCardMutationVariables>): useMutation.ResultTuple<RemoveCardMutation, RemoveCardMutationVariables> => useMutation<RemoveCardMutation, RemoveCardMutationVariables>(RemoveCardDocument, options as never) as never;
/**
 * Differs from RemoveCardDocument only in the operation's name and the field it calls,
 * preferredCard.
 */
export const PreferredCardDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"PreferredCard"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"cardId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"preferredCard"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"cardId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"cardId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}}]} as unknown as DocumentNode<PreferredCardMutation, PreferredCardMutationVariables>;
export const usePreferredCardMutation = (options?: useMutation.Options<PreferredCardMutation, PreferredCardMutationVariables>): useMutation.ResultTuple<PreferredCardMutation, PreferredCardMutationVariables> => useMutation<PreferredCardMutation, PreferredCardMutationVariables>(PreferredCardDocument, options as never) as never;
