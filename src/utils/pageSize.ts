/** Products of a listing and reviews of a product come in pages of so many. */
export const PAGE_SIZE = 30
