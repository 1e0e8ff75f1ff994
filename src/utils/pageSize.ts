/** The number of products or reviews on one page. */
export const PAGE_SIZE = 30
