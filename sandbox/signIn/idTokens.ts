/*
 * Issues signed id tokens in JWT form and turns them back into shoppers, without keeping a list of
 * tokens. Checking repeats the signing with the same key, so a token is accepted only while that
 * key is current. The claims are read after the signature matches, never before.
 */
import { createHmac, randomBytes } from 'node:crypto'
import { shoppers, type Shopper } from '../users/shoppers'
import { seeded } from '../core/seeded'

/**
 * This is in seconds, as JWT times are, hence the factor 1000 where exp meets Date.now().
 */
const lifetime = 5 * 60

const key = seeded(() => randomBytes(32))
const encoded = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url')
const signed = (content: string) =>
  `${content}.${createHmac('sha256', key.current).update(content).digest('base64url')}`

export function idTokenFor({ id, email, emailVerified }: Shopper, issuer: string, audience: string) {
  const now = Math.floor(Date.now() / 1000)
  const claims = {
    iss: issuer,
    aud: audience,
    sub: id,
    email,
    email_verified: emailVerified,
    iat: now,
    exp: now + lifetime,
  }
  return {
    id_token: signed(`${encoded({ alg: 'HS256', typ: 'JWT' })}.${encoded(claims)}`),
    expires_in: lifetime,
  }
}

/** Returns the shopper of a token, if it was issued here and has not expired. */
export function shopperOfIdToken(token: string) {
  const [header, content = ''] = token.split('.')
  // Comparing the whole token also refuses one with missing or extra parts.
  if (token !== signed(`${header}.${content}`)) return undefined
  const claims = JSON.parse(Buffer.from(content, 'base64url').toString()) as { sub: string; exp: number }
  return claims.exp * 1000 > Date.now() ? shoppers.current.find(({ id }) => id === claims.sub) : undefined
}
