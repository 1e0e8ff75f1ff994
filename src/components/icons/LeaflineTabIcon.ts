import { createSvg } from './createSvg'

export const LeaflineTabIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M9.5 14.8v-1a3 3 0 0 0-1-2.1 5.2 5.2 0 1 1 7 0 3 3 0 0 0-1 2.1v1Z"/>
    <path d="M9.5 18.2h5M10.8 21.5h2.4"/>
    <path d="M3 2l1.5 1.1M21 2l-1.5 1.1M3 14.4l1.5-1.1M21 14.4l-1.5-1.1"/>
  </svg>
`)
