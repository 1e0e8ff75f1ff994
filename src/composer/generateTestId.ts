type TestIdParts = {
  id: string
  /** A human-readable name, such as the layout's. */
  descriptiveId?: string
  index?: number
}

/** "Home Page" and "text" give "home-page-text". */
export function generateTestId({ id, descriptiveId = '', index }: TestIdParts): string {
  const prefix = descriptiveId.trim().toLowerCase().replaceAll(' ', '-')
  return [prefix, id, index].filter((part) => part !== undefined && part !== '').join('-')
}
