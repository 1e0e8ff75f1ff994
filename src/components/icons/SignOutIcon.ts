import { createSvg } from './createSvg'

export const SignOutIcon = createSvg('<svg viewBox="0 0 20 21"><path d="M4 4.2h12v12.6h-12z"/></svg>', {
  filled: true,
  strokeWidth: 0.2,
})
