import { nonEmpty, pipe, regex, rfcEmail, string } from 'valibot'
import { translateTemplate } from '@/regional/translation'

/** Blanks count as content. */
export const filledIn = () => pipe(string(), nonEmpty(translateTemplate`This field can't be empty`))

/** The library's shorter rule refuses addresses that people have, o'sullivan@example.com for one. */
export const emailAddress = () => {
  const message = translateTemplate`Invalid email format`
  return pipe(filledIn(), rfcEmail(message), regex(/\.[^.]{2,}$/, message))
}
