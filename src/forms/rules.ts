import { nonEmpty, pipe, regex, rfcEmail, string } from 'valibot'
import { translateTemplate } from '@/regional/translation'

/** Requires a value. Spaces alone count as one. */
export const filledIn = () => pipe(string(), nonEmpty(translateTemplate`This field can't be empty`))

/** Uses `rfcEmail`, because the library's `email` rule refuses real addresses such as o'sullivan@example.com. */
export const emailAddress = () => {
  const message = translateTemplate`Invalid email format`
  return pipe(filledIn(), rfcEmail(message), regex(/\.[^.@]{2,}$/, message))
}
