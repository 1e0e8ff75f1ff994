// Made by "npm run generate" from createCheckout.graphql.
import { useMutation } from '@apollo/client/react';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../backend/generated';

/**
 * The basket's id is required, whereas `identity` may be left out or null. `Exact` copies the keys
 * of the type one by one.
 */
export type CreateCheckoutMutationVariables = Exact<{
  basketId: string;
  identity?: Types.CheckoutCustomerIdentityInput | null | undefined;
}>;


/**
 * Both `createCheckout` and its `id` can be null, so an answer without an error does not yet prove
 * that there is a checkout to go on with.
 */
export type CreateCheckoutMutation = { createCheckout: { id: string | null, customer: { email: string | null } | null } | null };
/**
 * The mutation in already parsed form, so nothing has to parse its text at run time. Its
 * selection, `id` and the customer's `email`, must match the result type above, because the cast
 * through `unknown` keeps the compiler from comparing them.
 */
export const CreateCheckoutDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreateCheckout"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"basketId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"identity"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"CheckoutCustomerIdentityInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createCheckout"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"basketId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"basketId"}}},{"kind":"Argument","name":{"kind":"Name","value":"identity"},"value":{"kind":"Variable","name":{"kind":"Name","value":"identity"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"customer"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"email"}}]}}]}}]}}]} as unknown as DocumentNode<CreateCheckoutMutation, CreateCheckoutMutationVariables>;
/**
 * Rendering with this hook sends nothing: the mutation runs when the caller calls the function
 * that comes first in the returned tuple. Both casts to `never` switch off type checks inside, so
 * callers depend on the declared parameter and return types.
 */
export const useCreateCheckoutMutation = (options?: useMutation.Options<CreateCheckoutMutation, CreateCheckoutMutationVariables>): useMutation.ResultTuple<CreateCheckoutMutation, CreateCheckoutMutationVariables> => useMutation<CreateCheckoutMutation, CreateCheckoutMutationVariables>(CreateCheckoutDocument, options as never) as never;
