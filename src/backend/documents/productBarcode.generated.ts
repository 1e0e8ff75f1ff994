// Made by "npm run generate" from productBarcode.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * The barcode is required, unlike the optional inputs of some sibling queries, and the document
 * marks it non-null too.
 */
export type ProductBarcodeQueryVariables = Exact<{
  /**
   * Kept as a string because a number would lose leading zeros: "0012345" would turn into 12345, a
   * different code.
   */
  barcode: string;
}>;


/**
 * A null productBarcode has to be handled apart from a found entry whose productId or skuId is
 * null. In both cases there may be no product to open.
 */
export type ProductBarcodeQuery = { productBarcode: { barcode: string | null, productId: string | null, skuId: string | null } | null };
/**
 * The barcode goes in as an argument and is also selected in the answer, so a caller can match a
 * response to the code it asked for.
 */
export const ProductBarcodeDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"productBarcode"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"barcode"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"productBarcode"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"barcode"},"value":{"kind":"Variable","name":{"kind":"Name","value":"barcode"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"barcode"}},{"kind":"Field","name":{"kind":"Name","value":"productId"}},{"kind":"Field","name":{"kind":"Name","value":"skuId"}}]}}]}}]} as unknown as DocumentNode<ProductBarcodeQuery, ProductBarcodeQueryVariables>;
/**
 * Needs the barcode when the component renders, since the query is not held back for a later call.
 */
export const useProductBarcodeQuery = (options?: QueryOptions<ProductBarcodeQuery, ProductBarcodeQueryVariables>): QueryResult<ProductBarcodeQuery, ProductBarcodeQueryVariables> => useQuery(ProductBarcodeDocument, options);
/**
 * Fits a code that becomes known after rendering: pass it in the variables given to execute.
 */
export const useProductBarcodeLazyQuery = (options?: useLazyQuery.Options<ProductBarcodeQuery, ProductBarcodeQueryVariables>): useLazyQuery.ResultTuple<ProductBarcodeQuery, ProductBarcodeQueryVariables, 'empty' | 'complete'> => useLazyQuery<ProductBarcodeQuery, ProductBarcodeQueryVariables>(ProductBarcodeDocument, options as never) as never;
