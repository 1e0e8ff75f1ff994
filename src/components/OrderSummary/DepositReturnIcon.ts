import { createSvg } from '../icons/createSvg'

/** Three arrows that chase each other around a triangle. */
export const DepositReturnIcon = createSvg(
  `<svg viewBox="0 0 20 20" stroke-linecap="round" stroke-linejoin="round">
    <path d="M6.6 6.4l2-3.5a1.6 1.6 0 0 1 2.8 0l1.7 3M13.6 3.2l-.4 2.8-2.7-.6"/>
    <path d="M15.2 9.2l2.2 3.9a1.6 1.6 0 0 1-1.4 2.4h-3.6M14.2 17.6l-2-2.1 2-2"/>
    <path d="M8.6 15.5H4a1.6 1.6 0 0 1-1.4-2.4l2-3.6M2 10.2l2.7-.8.8 2.7"/>
  </svg>`,
)
