import { canOpenLink, openLink } from '@/navigation/service/openLink'
import { push } from '@/navigation/service/navigationService'
import { MessagesStackScreens } from '@/navigation/service/routes'

export type OpenMessage = (
  id: string,
  title: string,
  url: string,
  openURLInWebView?: boolean,
  extras?: Record<string, string>,
) => void

/** App links, ours or another app's, are not web pages. */
const isPage = (url: string) => /^https?:/i.test(url)

/**
 * Opens what a message links to, if anything. The message screen marks a message as read itself; one that opens
 * elsewhere is marked as read once it has opened.
 */
export const openMessage =
  (markMessageAsRead: (id: string) => void): OpenMessage =>
  async (id, title, url, openURLInWebView, extras) => {
    if (url && openURLInWebView && isPage(url)) return push(MessagesStackScreens.DETAIL, { id, title, url })
    if (url) {
      if (!(await canOpenLink(url))) return
      await openLink(url)
      return markMessageAsRead(id)
    }
    if (extras?.html) push(MessagesStackScreens.DETAIL, { id, title, html: extras.html })
  }
