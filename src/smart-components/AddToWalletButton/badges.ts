// The wallets' own badges, which look the same in every language.

const lettering = 'font-family="sans-serif" font-weight="500"'

/**
 * The shapes are painted in the order in which they are written. Each coloured bar starts 2.6
 * units below the one before and covers the rest of it, so only a strip of the earlier bars stays
 * visible, and the path at the end covers the lower part of the stack. Reordering them would hide
 * the strips.
 */
export const appleWalletButton = `
  <svg viewBox="0 0 110.095 34.016">
    <rect x=".25" y=".25" width="109.595" height="33.516" rx="6.5" fill="#1d1d1f" stroke="#a6a6a6" stroke-width=".5"/>
    <g transform="translate(7.5 7.5)">
      <rect width="25" height="19" rx="3" fill="#dedbce"/>
      <rect x="1" y="1" width="23" height="12" rx="2" fill="#40a5d9"/>
      <rect x="1" y="3.6" width="23" height="12" rx="2" fill="#ffb003"/>
      <rect x="1" y="6.2" width="23" height="11" rx="2" fill="#40c740"/>
      <rect x="1" y="8.8" width="23" height="9" rx="2" fill="#f26d5f"/>
      <path d="M0 11.2h7.4c1 0 1.5.7 1.9 1.4.6 1.1 1.7 1.7 3.2 1.7s2.6-.6 3.2-1.7c.4-.7.9-1.4 1.9-1.4H25V16a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3z" fill="#c9c6bb"/>
    </g>
    <text x="38" y="13.6" font-size="7.5" fill="#fff" ${lettering}>Add to</text>
    <text x="38" y="25.2" font-size="10.8" fill="#fff" ${lettering}>Apple Wallet</text>
  </svg>`

/**
 * Both versions share this drawing and differ only in the two colours. The two translucent
 * rectangles beneath the ground form a soft shadow. The four arcs lie on a circle of radius 6.5
 * around the origin, which `translate` moves to (151, 21).
 */
const googlePay = (ground: string, ink: string) => `
  <svg viewBox="0 0 288 44">
    <rect x="3" y="3.5" width="282" height="38" rx="5" fill="#000" fill-opacity=".1"/>
    <rect x="3.5" y="4" width="281" height="36.5" rx="4.5" fill="#000" fill-opacity=".16"/>
    <rect x="4" y="3" width="280" height="36" rx="4" fill="${ground}"/>
    <text x="78" y="27" font-size="16" fill="${ink}" ${lettering}>Save to</text>
    <g transform="translate(151 21)" fill="none" stroke-width="3">
      <path stroke="#ea4335" d="M-5.63-3.25A6.5 6.5 0 0 1 4.6-4.6"/>
      <path stroke="#fbbc04" d="M-5.32 3.73A6.5 6.5 0 0 1-5.63-3.25"/>
      <path stroke="#34a853" d="M4.6 4.6A6.5 6.5 0 0 1-5.32 3.73"/>
      <path stroke="#4285f4" d="M.3 0H6.5A6.5 6.5 0 0 1 4.6 4.6"/>
    </g>
    <text x="163" y="27" font-size="18" fill="${ink}" ${lettering}>Pay</text>
  </svg>`

/**
 * Light and dark describe the badge itself, not the colour scheme in which it is shown.
 */
export const saveToGooglePayLight = googlePay('#fff', '#3c4043')
export const saveToGooglePayDark = googlePay('#000', '#fff')
