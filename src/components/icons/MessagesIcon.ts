import { createSvg } from './createSvg'

export const MessagesIcon = createSvg('<svg viewBox="0 0 45 43"><path d="M9 8.6h27v25.8h-27z"/></svg>')
