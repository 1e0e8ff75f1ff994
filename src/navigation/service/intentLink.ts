import { decodePart } from '@/utils/text'

/**
 * Reads a link by which pages open another app on Android, such as a bank's:
 * `intent://pay?id=1#Intent;scheme=mybank;S.browser_fallback_url=https%3A%2F%2F…;end` stands for `mybank://pay?id=1`, and
 * for a web address where no app takes that. The rest of it, which could steer other apps or this one, does not count.
 *
 * Both addresses begin in small letters, as web views write all other links. Otherwise we would not recognise our own.
 */
export function readIntent(link: string): { address?: string; fallback?: string } {
  const [, rest = '', terms = ''] = /^[^:]*:(.*)#Intent;(.*)$/s.exec(link) ?? []
  const valueOf = (name: string) => {
    const term = terms.split(';').find((one) => one.startsWith(`${name}=`))
    return term && decodePart(term.slice(name.length + 1))
  }
  const scheme = valueOf('scheme')
  return {
    address: scheme && `${scheme.toLowerCase()}:${rest}`,
    fallback: valueOf('S.browser_fallback_url')?.replace(/^[^:]*/, (written) => written.toLowerCase()),
  }
}
