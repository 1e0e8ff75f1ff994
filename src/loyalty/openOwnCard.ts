import { openLink } from '@/navigation/service/openLink'

/** Shows a member who tries to join their own card, instead of a welcome with points that they would not get again. */
export const openOwnCard = () => void openLink('my-account/orchard-club')
