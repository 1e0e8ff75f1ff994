// Made by "npm run generate" from deleteAccount.graphql.
import { useMutation } from '@apollo/client/react';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * No account id can be passed, so the caller has no way to name the account through variables.
 */
export type DeleteAccountMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * deleteAccount and the ochId inside it can both be null, so a response without errors may still
 * hold no id.
 */
export type DeleteAccountMutation = { deleteAccount: { ochId: string | null } | null };
/**
 * ochId is the sole field selected, as confirmation data for the caller.
 */
export const DeleteAccountDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"deleteAccount"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteAccount"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"ochId"}}]}}]}}]} as unknown as DocumentNode<DeleteAccountMutation, DeleteAccountMutationVariables>;
/**
 * Nothing runs until the returned mutate function is called. The hook does not clear Apollo's
 * cache itself, so user data from earlier queries stays there unless the caller removes it.
 */
export const useDeleteAccountMutation = (options?: useMutation.Options<DeleteAccountMutation, DeleteAccountMutationVariables>): useMutation.ResultTuple<DeleteAccountMutation, DeleteAccountMutationVariables> => useMutation<DeleteAccountMutation, DeleteAccountMutationVariables>(DeleteAccountDocument, options as never) as never;
