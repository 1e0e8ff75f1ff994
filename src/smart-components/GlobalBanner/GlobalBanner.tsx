type GlobalBannerProps = {
  /** What is on show: a banner says for which of these it is, or is not. */
  rules: string[]
  loading?: boolean
}

/** Keeps the place of the banner that the content service sets for listings and product pages. */
export const GlobalBanner = (_: GlobalBannerProps) => null
