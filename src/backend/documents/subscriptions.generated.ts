// Made by "npm run generate" from subscriptions.graphql.
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type SubscriptionProductFragment = { id: string | null, name: string | null, images: Array<{ id: string | null, address: string | null, resolution: number | null } | null> | null };
