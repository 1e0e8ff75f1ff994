import { translateTemplate } from '@/regional/translation'

/** Says that a basket is gone. The shopper may have ordered it on another device, or it has expired. */
export const basketGoneText = () =>
  translateTemplate`Your basket is no longer available. It may have been ordered already.`
