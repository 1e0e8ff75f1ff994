// Made by "npm run generate" from GetUsps.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * All four inputs may be left out, so {} is valid. Leaving one out and passing null are different
 * in GraphQL: an omitted variable counts as an argument not given, while null is sent as an
 * explicit value.
 */
export type GetUspsQueryVariables = Exact<{
  /**
   * Sent as a Float under its own name, so the order of long and lat does not matter. The types do
   * not tie the two together: one may be given without the other.
   */
  long?: number | null | undefined;
  lat?: number | null | undefined;
  type?: string | null | undefined;
  /**
   * A string, so leading zeros in a card number survive.
   */
  oclCardNumber?: string | null | undefined;
}>;


/**
 * Entries can be null as well as the list, so skip nulls before reading a title. The light and
 * dark colours are separate nullable strings; a null darkModeColor does not fall back to color by
 * itself.
 */
export type GetUspsQuery = { cmsUsps: Array<{ id: string | null, type: string | null, title: string | null, message: string | null, color: string | null, textColor: string | null, darkModeColor: string | null, darkModeTextColor: string | null, link: string | null, icon: string | null, accessibilityDescription: string | null } | null> | null };
/**
 * Each declared variable is passed on to the cmsUsps argument of the same name. For { lat: 52.1,
 * long: 4.3 } the request carries those two values, and type and oclCardNumber stay unset. The
 * variable type and the selected field type are separate things that share a name.
 */
export const GetUspsDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetUsps"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"long"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Float"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"lat"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Float"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"type"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"oclCardNumber"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"cmsUsps"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"long"},"value":{"kind":"Variable","name":{"kind":"Name","value":"long"}}},{"kind":"Argument","name":{"kind":"Name","value":"lat"},"value":{"kind":"Variable","name":{"kind":"Name","value":"lat"}}},{"kind":"Argument","name":{"kind":"Name","value":"type"},"value":{"kind":"Variable","name":{"kind":"Name","value":"type"}}},{"kind":"Argument","name":{"kind":"Name","value":"oclCardNumber"},"value":{"kind":"Variable","name":{"kind":"Name","value":"oclCardNumber"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"message"}},{"kind":"Field","name":{"kind":"Name","value":"color"}},{"kind":"Field","name":{"kind":"Name","value":"textColor"}},{"kind":"Field","name":{"kind":"Name","value":"darkModeColor"}},{"kind":"Field","name":{"kind":"Name","value":"darkModeTextColor"}},{"kind":"Field","name":{"kind":"Name","value":"link"}},{"kind":"Field","name":{"kind":"Name","value":"icon"}},{"kind":"Field","name":{"kind":"Name","value":"accessibilityDescription"}}]}}]}}]} as unknown as DocumentNode<GetUspsQuery, GetUspsQueryVariables>;
/**
 * Apollo treats different variables as a different query, so changing the coordinates or the card
 * number on a later render can start another request.
 */
export const useGetUspsQuery = (options?: QueryOptions<GetUspsQuery, GetUspsQueryVariables>): QueryResult<GetUspsQuery, GetUspsQueryVariables> => useQuery(GetUspsDocument, options);
/**
 * Useful when coordinates arrive after the first render: the variables can be given to the execute
 * function at the moment of the call.
 */
export const useGetUspsLazyQuery = (options?: useLazyQuery.Options<GetUspsQuery, GetUspsQueryVariables>): useLazyQuery.ResultTuple<GetUspsQuery, GetUspsQueryVariables, 'empty' | 'complete'> => useLazyQuery<GetUspsQuery, GetUspsQueryVariables>(GetUspsDocument, options as never) as never;
