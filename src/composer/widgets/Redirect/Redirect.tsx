/*
 * Opens a link after a delay, around children that stay visible meanwhile. A timer runs while the
 * screen is focused, and it either opens the link directly or first asks the store whether this
 * campaign has already redirected.
 */
import { useEffect, type PropsWithChildren } from 'react'
import { View } from 'react-native'
import { textOf } from '@/composer/pressOf'
import { hasRedirectedId, saveToRedirected } from '@/composer/redirected'
import { openLink } from '@/navigation/service/openLink'
import { useIsFocused } from '@/navigation/service/useIsFocused'

type RedirectProps = PropsWithChildren<{
  properties?: {
    redirectLink?: { link?: string }
    /** The delay before the redirect, in milliseconds. */
    delay?: number
    /** Redirects only once, until another campaign has redirected. */
    redirectOnce?: boolean
    campaignId?: string
  }
}>

async function redirectOnceTo(link: string, campaignId: string) {
  // The link is part of the id, so the same campaign redirects again if its link changes.
  const id = campaignId + link
  if (await hasRedirectedId(id)) return
  // Saved before the link opens, so the redirect counts as done even if opening it fails.
  await saveToRedirected(id)
  await openLink(link)
}

/** Opens a link automatically, but only while its screen is focused. */
export function Redirect({ properties, children }: RedirectProps) {
  const { redirectLink, delay = 0, redirectOnce = false, campaignId = '' } = properties ?? {}
  const link = textOf(redirectLink?.link)
  const isFocused = useIsFocused()

  useEffect(() => {
    if (!link || !isFocused) return
    const go = () => void (redirectOnce ? redirectOnceTo(link, campaignId) : openLink(link))
    const timer = setTimeout(go, delay)
    // Losing focus, unmounting or a changed value cancels a waiting timer, and regaining focus
    // starts the whole delay anew. Once the timer has fired, this no longer stops the redirect.
    return () => clearTimeout(timer)
  }, [link, delay, redirectOnce, campaignId, isFocused])

  return <View>{children}</View>
}
