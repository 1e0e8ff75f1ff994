// Made by "npm run generate" from reviewSubmit.graphql.
import { useMutation } from '@apollo/client/react';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../generated';

export type ReviewSubmitMutationVariables = Exact<{
  /**
   * The document declares this variable without a NonNull wrapper, so the mutation may also be
   * sent with no input at all.
   */
  input?: Types.ReviewSubmitInput | null | undefined;
}>;


/**
 * The field is nullable, so a caller has to tell true from null, and not only check that no error
 * came.
 */
export type ReviewSubmitMutation = { reviewSubmit: boolean | null };
/**
 * The operation is already a syntax tree here, so nothing is parsed at run time. The cast through
 * unknown means that the compiler compares neither type with the tree, so all three must come from
 * the same graphql source.
 */
export const ReviewSubmitDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"reviewSubmit"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"ReviewSubmitInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"reviewSubmit"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}}]} as unknown as DocumentNode<ReviewSubmitMutation, ReviewSubmitMutationVariables>;
/**
 * Both casts to never switch off checking inside the wrapper, while the declared signature still
 * types its callers.
 */
export const useReviewSubmitMutation = (options?: useMutation.Options<ReviewSubmitMutation, ReviewSubmitMutationVariables>): useMutation.ResultTuple<ReviewSubmitMutation, ReviewSubmitMutationVariables> => useMutation<ReviewSubmitMutation, ReviewSubmitMutationVariables>(ReviewSubmitDocument, options as never) as never;
