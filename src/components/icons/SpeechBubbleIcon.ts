import { createSvg } from './createSvg'

export const SpeechBubbleIcon = createSvg('<svg><path d="M3.6 3.6h10.8v10.8h-10.8z"/></svg>')
