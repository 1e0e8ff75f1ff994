import { createSvg } from '../icons/createSvg'
import { PinterestIcon } from '../icons/PinterestIcon'

// Shapes to be filled: a stroke would thicken them.

const FacebookIcon = createSvg(`
  <svg viewBox="0 0 155.139 155.139">
    <path stroke="none" d="M63 155V85H39V57h24V39C63 14 78 0 101 0c7 0 12 .5 16 1v25h-13c-11 0-14 6-14 14v17h26l-4 28H90v70Z"/>
  </svg>
`)

const InstagramIcon = createSvg(`
  <svg viewBox="0 0 169.063 169.063">
    <path stroke="none" fill-rule="evenodd" d="M47 0h75a47 47 0 0 1 47 47v75a47 47 0 0 1-47 47H47a47 47 0 0 1-47-47V47A47 47 0 0 1 47 0Zm0 16a31 31 0 0 0-31 31v75a31 31 0 0 0 31 31h75a31 31 0 0 0 31-31V47a31 31 0 0 0-31-31ZM84.5 41a43.5 43.5 0 1 0 0 87 43.5 43.5 0 0 0 0-87Zm0 16a27.5 27.5 0 1 1 0 55 27.5 27.5 0 0 1 0-55ZM130 29a10 10 0 1 0 0 20 10 10 0 0 0 0-20Z"/>
  </svg>
`)

const TiktokIcon = createSvg(`
  <svg viewBox="0 0 512 512">
    <path stroke="none" d="M262 16h80c4 62 46 104 106 108v80c-40 0-76-12-106-34v168c0 92-70 158-154 158S34 430 34 346s70-152 160-150v84c-44-4-78 26-78 66s32 70 72 70 74-30 74-78Z"/>
  </svg>
`)

const TwitterIcon = createSvg(`
  <svg viewBox="0 0 512 512">
    <path stroke="none" d="M492 100c-18 8-36 13-56 15 20-12 36-31 43-53-19 11-40 19-62 23a97 97 0 0 0-166 89C170 170 99 131 52 73a97 97 0 0 0 30 130c-16 0-31-5-44-12 0 47 33 88 78 97-14 4-29 5-44 2 12 39 48 67 91 68a195 195 0 0 1-143 40c43 27 94 43 149 43 180 0 281-151 276-288 19-14 35-32 47-53Z"/>
  </svg>
`)

const icons = new Map([
  ['facebook', FacebookIcon],
  ['instagram', InstagramIcon],
  ['pinterest', PinterestIcon],
  ['tiktok', TiktokIcon],
  ['twitter', TwitterIcon],
])

/** Returns the logo of a social network. An unknown network gets Facebook's. */
export const getSocialIcon = (type: string | null | undefined) => icons.get(type ?? '') ?? FacebookIcon
