// Made by "npm run generate" from createEmailSubscription.graphql.
import { useMutation } from '@apollo/client/react';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Three values are required and one is optional, mirroring the NonNullType wrappers in the
 * document. { och: "1", email: "a", sku: "2" } compiles: the types check presence, not the form of
 * an address.
 */
export type CreateEmailSubscriptionMutationVariables = Exact<{
  och: string;
  email: string;
  sku: string;
  /**
   * May be left out or null; an omitted name is not sent as an argument value.
   */
  firstName?: string | null | undefined;
}>;


/**
 * Returns the stored values apart from firstName, which is accepted as input but not selected.
 * createdAt arrives as a nullable string, so parse it before comparing dates.
 */
export type CreateEmailSubscriptionMutation = { createEmailSubscription: { email: string | null, createdAt: string | null, och: string | null, sku: string | null } | null };
/**
 * Each variable is passed to the argument of the same name. Making one optional means changing
 * both its NonNullType here and its property above, which regenerating does in one step; the cast
 * would hide a mismatch between them.
 */
export const CreateEmailSubscriptionDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createEmailSubscription"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"och"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"email"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"sku"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"firstName"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createEmailSubscription"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"och"},"value":{"kind":"Variable","name":{"kind":"Name","value":"och"}}},{"kind":"Argument","name":{"kind":"Name","value":"email"},"value":{"kind":"Variable","name":{"kind":"Name","value":"email"}}},{"kind":"Argument","name":{"kind":"Name","value":"sku"},"value":{"kind":"Variable","name":{"kind":"Name","value":"sku"}}},{"kind":"Argument","name":{"kind":"Name","value":"firstName"},"value":{"kind":"Variable","name":{"kind":"Name","value":"firstName"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"email"}},{"kind":"Field","name":{"kind":"Name","value":"createdAt"}},{"kind":"Field","name":{"kind":"Name","value":"och"}},{"kind":"Field","name":{"kind":"Name","value":"sku"}}]}}]}}]} as unknown as DocumentNode<CreateEmailSubscriptionMutation, CreateEmailSubscriptionMutationVariables>;
/**
 * The request goes out on each call of the returned mutate function. Apollo does not merge
 * identical mutations the way it can merge identical queries in flight, so a double tap sends two
 * unless the caller blocks the second, for example while loading is true.
 */
export const useCreateEmailSubscriptionMutation = (options?: useMutation.Options<CreateEmailSubscriptionMutation, CreateEmailSubscriptionMutationVariables>): useMutation.ResultTuple<CreateEmailSubscriptionMutation, CreateEmailSubscriptionMutationVariables> => useMutation<CreateEmailSubscriptionMutation, CreateEmailSubscriptionMutationVariables>(CreateEmailSubscriptionDocument, options as never) as never;
