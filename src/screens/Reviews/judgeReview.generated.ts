// Made by "npm run generate" from judgeReview.graphql.
import { useMutation } from '@apollo/client/react';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../../backend/generated';

/**
 * Both variables are required, as the NonNullType entries in the document demand. The vote is the
 * backend's own enum, so a value it does not know fails to compile.
 */
export type VoteReviewHelpfulnessMutationVariables = Exact<{
  reviewId: string;
  vote: Types.HelpfulnessVote;
}>;


/**
 * Null can occur on two levels: the whole review may be missing from an answer, and so may each
 * field within it. Code that reads the counts therefore needs a fallback for both. The two
 * feedback counts are what the review list takes over after a vote.
 */
export type VoteReviewHelpfulnessMutation = { reviewVoteHelpfulness: { id: string | null, rating: number | null, submissionTime: string | null, reviewText: string | null, title: string | null, userNickname: string | null, totalNegativeFeedbackCount: number | null, totalPositiveFeedbackCount: number | null } | null };

/**
 * A report carries the id alone; there is no field for a reason or a text.
 */
export type ReportReviewMutationVariables = Exact<{
  reviewId: string;
}>;


/**
 * Holds the same review fields as the answer to a vote, under another root field. The reporting
 * function discards them and relies on the request having succeeded.
 */
export type ReportReviewMutation = { reviewReportReview: { id: string | null, rating: number | null, submissionTime: string | null, reviewText: string | null, title: string | null, userNickname: string | null, totalNegativeFeedbackCount: number | null, totalPositiveFeedbackCount: number | null } | null };
/**
 * The mutation in its parsed form, so no GraphQL text has to be parsed at run time. Its selections
 * must match the result type above, but the cast through unknown keeps the compiler from comparing
 * them. An edit by hand could therefore make the types promise fields that are never requested;
 * change the .graphql source and generate again.
 */
export const VoteReviewHelpfulnessDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"VoteReviewHelpfulness"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"reviewId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"vote"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"HelpfulnessVote"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"reviewVoteHelpfulness"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"reviewId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"reviewId"}}},{"kind":"Argument","name":{"kind":"Name","value":"vote"},"value":{"kind":"Variable","name":{"kind":"Name","value":"vote"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"rating"}},{"kind":"Field","name":{"kind":"Name","value":"submissionTime"}},{"kind":"Field","name":{"kind":"Name","value":"reviewText"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"userNickname"}},{"kind":"Field","name":{"kind":"Name","value":"totalNegativeFeedbackCount"}},{"kind":"Field","name":{"kind":"Name","value":"totalPositiveFeedbackCount"}}]}}]}}]} as unknown as DocumentNode<VoteReviewHelpfulnessMutation, VoteReviewHelpfulnessMutationVariables>;
/**
 * Ties the document to Apollo's hook. Rendering it sends nothing: the first element of the
 * returned tuple is the function that does. The casts to never switch off checking inside the
 * wrapper, so callers depend on the declared signature.
 */
export const useVoteReviewHelpfulnessMutation = (options?: useMutation.Options<VoteReviewHelpfulnessMutation, VoteReviewHelpfulnessMutationVariables>): useMutation.ResultTuple<VoteReviewHelpfulnessMutation, VoteReviewHelpfulnessMutationVariables> => useMutation<VoteReviewHelpfulnessMutation, VoteReviewHelpfulnessMutationVariables>(VoteReviewHelpfulnessDocument, options as never) as never;
/**
 * Differs from the vote's document in its operation name, its root field and the lack of a vote
 * variable. The variable's name here must equal the key in the variables type, since the backend
 * matches them by name.
 */
export const ReportReviewDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ReportReview"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"reviewId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"reviewReportReview"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"reviewId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"reviewId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"rating"}},{"kind":"Field","name":{"kind":"Name","value":"submissionTime"}},{"kind":"Field","name":{"kind":"Name","value":"reviewText"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"userNickname"}},{"kind":"Field","name":{"kind":"Name","value":"totalNegativeFeedbackCount"}},{"kind":"Field","name":{"kind":"Name","value":"totalPositiveFeedbackCount"}}]}}]}}]} as unknown as DocumentNode<ReportReviewMutation, ReportReviewMutationVariables>;
/**
 * The hook form of the report, for components that want Apollo's loading and error state. Code
 * outside a component has to send the document itself, because hooks run during rendering.
 */
export const useReportReviewMutation = (options?: useMutation.Options<ReportReviewMutation, ReportReviewMutationVariables>): useMutation.ResultTuple<ReportReviewMutation, ReportReviewMutationVariables> => useMutation<ReportReviewMutation, ReportReviewMutationVariables>(ReportReviewDocument, options as never) as never;
