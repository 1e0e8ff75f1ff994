// Made by "npm run generate" from sandbox/schema and the .graphql files in src.
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type UserDataFragment = { id: string | null, atgId: string | null, ochId: string | null, ochIdHash: string | null, firstName: string | null, lastName: string | null, email: string | null, mobileNumber: string | null, digitalIdHash: string | null };

export type GetUserDataQueryVariables = Exact<{ [key: string]: never; }>;


export type GetUserDataQuery = { userData: { id: string | null, atgId: string | null, ochId: string | null, ochIdHash: string | null, firstName: string | null, lastName: string | null, email: string | null, mobileNumber: string | null, digitalIdHash: string | null } | null };
