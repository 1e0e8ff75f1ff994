// Made by "npm run generate" from GetUserData.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * The shape of a user on its own, for code that takes a user without caring which query it came
 * from. It lists the same fields as `userData` below, so a result that is not null can be passed
 * where this is expected.
 */
export type UserDataFragment = { id: string | null, atgId: string | null, ochId: string | null, ochIdHash: string | null, firstName: string | null, lastName: string | null, email: string | null, mobileNumber: string | null, digitalIdHash: string | null };

/**
 * No variables are accepted; the request itself has to make clear whose data is wanted.
 */
export type GetUserDataQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * `userData` as a whole can be null, and so can each field in it. Having an `email` therefore says
 * nothing about having an `ochId` or a name, so check the field that is needed.
 */
export type GetUserDataQuery = { userData: { id: string | null, atgId: string | null, ochId: string | null, ochIdHash: string | null, firstName: string | null, lastName: string | null, email: string | null, mobileNumber: string | null, digitalIdHash: string | null } | null };
/**
 * The fragment's fields are written out in the selection and no fragment is left in the document.
 * A changed fragment thus takes effect only after generating again. As no argument tells users
 * apart, Apollo's default cache has one `userData` field, which must not outlive the user it
 * belongs to.
 */
export const GetUserDataDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetUserData"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userData"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"atgId"}},{"kind":"Field","name":{"kind":"Name","value":"ochId"}},{"kind":"Field","name":{"kind":"Name","value":"ochIdHash"}},{"kind":"Field","name":{"kind":"Name","value":"firstName"}},{"kind":"Field","name":{"kind":"Name","value":"lastName"}},{"kind":"Field","name":{"kind":"Name","value":"email"}},{"kind":"Field","name":{"kind":"Name","value":"mobileNumber"}},{"kind":"Field","name":{"kind":"Name","value":"digitalIdHash"}}]}}]}}]} as unknown as DocumentNode<GetUserDataQuery, GetUserDataQueryVariables>;
/**
 * Takes the app's `useQuery`, like the other generated query hooks, so changes to that wrapper
 * reach this one too.
 */
export const useGetUserDataQuery = (options?: QueryOptions<GetUserDataQuery, GetUserDataQueryVariables>): QueryResult<GetUserDataQuery, GetUserDataQueryVariables> => useQuery(GetUserDataDocument, options);
/**
 * Lets the caller decide when the user is fetched, for example after an event instead of on the
 * first render. Until then there is no data, which is the `empty` state in the result type.
 */
export const useGetUserDataLazyQuery = (options?: useLazyQuery.Options<GetUserDataQuery, GetUserDataQueryVariables>): useLazyQuery.ResultTuple<GetUserDataQuery, GetUserDataQueryVariables, 'empty' | 'complete'> => useLazyQuery<GetUserDataQuery, GetUserDataQueryVariables>(GetUserDataDocument, options as never) as never;
