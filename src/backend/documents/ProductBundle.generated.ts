// Made by "npm run generate" from ProductBundle.graphql.
import { useLazyQuery } from '@apollo/client/react';
import { useQuery, type QueryOptions, type QueryResult } from '@/backend/useQuery';
import type { TypedDocumentNode as DocumentNode } from '@graphql-typed-document-node/core';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * The single input is optional, and the document declares it as a nullable String to match. The
 * compiler therefore accepts a query without a SKU.
 */
export type ProductBundleQueryVariables = Exact<{
  /**
   * Spelled skuId here but skuid on the returned items; mixing the two up reads undefined in
   * untyped code.
   */
  skuId?: string | null | undefined;
}>;


/**
 * Four levels can be null: the bundle object, its items list, an entry in that list, and each
 * entry's fields. price is a string while rating is a number, so a price must be converted before
 * any arithmetic, and comparing two prices as text would put "10.00" before "9.00". An available
 * value of null is neither true nor false.
 */
export type ProductBundleQuery = { productBundle: { bundle: string | null, items: Array<{ skuid: string | null, variantId: string | null, title: string | null, price: string | null, rating: number | null, available: boolean | null, url: string | null, thumbnail: string | null } | null> | null } | null };
/**
 * The skuId variable feeds the productBundle argument, and the item fields sit two selections
 * deep, under items. The cast supplies the types, so the tree and the type above have to be
 * regenerated together.
 */
export const ProductBundleDocument = {"kind":"Document","definitions":[{"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"ProductBundle"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"skuId"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"productBundle"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"skuId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"skuId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"bundle"}},{"kind":"Field","name":{"kind":"Name","value":"items"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"skuid"}},{"kind":"Field","name":{"kind":"Name","value":"variantId"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"price"}},{"kind":"Field","name":{"kind":"Name","value":"rating"}},{"kind":"Field","name":{"kind":"Name","value":"available"}},{"kind":"Field","name":{"kind":"Name","value":"url"}},{"kind":"Field","name":{"kind":"Name","value":"thumbnail"}}]}}]}}]}}]} as unknown as DocumentNode<ProductBundleQuery, ProductBundleQueryVariables>;
/**
 * A changed skuId in the options makes this a query for another bundle.
 */
export const useProductBundleQuery = (options?: QueryOptions<ProductBundleQuery, ProductBundleQueryVariables>): QueryResult<ProductBundleQuery, ProductBundleQueryVariables> => useQuery(ProductBundleDocument, options);
/**
 * Fetches when execute is called, and later calls may pass another skuId. data is typed as
 * undefined or the full bundle result.
 */
export const useProductBundleLazyQuery = (options?: useLazyQuery.Options<ProductBundleQuery, ProductBundleQueryVariables>): useLazyQuery.ResultTuple<ProductBundleQuery, ProductBundleQueryVariables, 'empty' | 'complete'> => useLazyQuery<ProductBundleQuery, ProductBundleQueryVariables>(ProductBundleDocument, options as never) as never;
