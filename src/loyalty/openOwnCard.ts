import { openLink } from '@/navigation/service/openLink'

/** For a member who wants to join: she would be welcomed with points that she does not get again. */
export const openOwnCard = () => void openLink('my-account/orchard-club')
