const part = (value: object) => btoa(JSON.stringify(value)).replace(/=+$/, '')

/** Builds an id token without a signature, which the app does not check. */
export const idToken = (
  claims: { sub?: string; email?: string; email_verified?: boolean; iat?: number; minutes?: number } = {},
) => {
  const { minutes = 5, ...rest } = claims
  return `${part({ alg: 'none' })}.${part({ ...rest, exp: Math.floor(Date.now() / 1000) + minutes * 60 })}.`
}
