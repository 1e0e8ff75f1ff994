// Made by "npm run generate" from openingWeek.graphql.
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type OpeningWeekFragment = { monday: { opens: string | null, closes: string | null } | null, tuesday: { opens: string | null, closes: string | null } | null, wednesday: { opens: string | null, closes: string | null } | null, thursday: { opens: string | null, closes: string | null } | null, friday: { opens: string | null, closes: string | null } | null, saturday: { opens: string | null, closes: string | null } | null, sunday: { opens: string | null, closes: string | null } | null };
