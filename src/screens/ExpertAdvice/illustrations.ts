/*
 * Defines the drawings for the three steps as SVG markup, which is handed to createSvg once, when
 * the module loads. Shapes are painted in the order in which they are written, so moving one can
 * hide it behind another. Each drawing has its own viewBox, so coordinates do not carry over
 * between them. In the calendar, dashes of 56 with gaps of 44 make the days: the fourth in its row
 * starts at 131 + 3 * 100 = 431, just where the red square lies. To mark the next day, move both
 * square and circle by 100.
 */
import { createSvg } from '@/components/icons/createSvg'

/** The illustrations have their own colours; without this, their shapes would get an outline too. */
const unframed = { color: 'rgba(0, 0, 0, 0)' }

/** A desk calendar with a day marked. */
export const HowItWorksStep1Illustration = createSvg(
  `<svg viewBox="0 0 817 698">
    <path fill="#979797" d="M96 600h625l52 66a18 18 0 0 1-14 30H58a18 18 0 0 1-14-30z"/>
    <rect x="64" y="72" width="689" height="560" rx="40" fill="#eeeeee"/>
    <path fill="#ff6c67" d="M104 72h609a40 40 0 0 1 40 40v116H64V112a40 40 0 0 1 40-40z"/>
    <path stroke="#ffffff" stroke-width="24" stroke-linecap="round" d="M300 164h217"/>
    <path stroke="#585858" stroke-width="22" stroke-linecap="round" d="M188 22v92M335 22v92M482 22v92M629 22v92"/>
    <path stroke="#cdcdcd" stroke-width="56" stroke-dasharray="56 44" d="M131 302h556M131 388h556M131 474h556M131 560h356"/>
    <rect x="431" y="360" width="56" height="56" fill="#ff6c67"/>
    <circle cx="459" cy="388" r="62" stroke="#d12d28" stroke-width="15"/>
  </svg>`,
  unframed,
)

/** A video call on a phone. */
export const HowItWorksStep2Illustration = createSvg(
  `<svg viewBox="0 0 1000 1000">
    <path fill="#f0b18f" d="M250 1000V760c0-70 20-120 60-170l150-60 260 70c40 50 40 110 20 180l-40 220z"/>
    <rect x="270" y="170" width="420" height="740" rx="60" fill="#333333"/>
    <rect x="302" y="206" width="356" height="668" rx="32" fill="#d4e4f2"/>
    <path fill="#4b3d39" d="M480 300c-82 0-118 58-118 132 0 66-14 96-14 130h264c0-34-14-64-14-130 0-74-36-132-118-132z"/>
    <path fill="#fcd9bd" d="M440 520h80v84h-80z"/>
    <ellipse cx="480" cy="450" rx="80" ry="96" fill="#fde3cc"/>
    <path fill="#4b3d39" d="M396 440c0-78 36-112 84-112s84 34 84 112c-46-4-84-24-106-58-14 30-34 50-62 58z"/>
    <path stroke="#d12d28" stroke-width="9" stroke-linecap="round" d="M452 498c16 14 40 14 56 0"/>
    <circle cx="450" cy="456" r="8" fill="#333333"/><circle cx="510" cy="456" r="8" fill="#333333"/>
    <path fill="#00594c" d="M302 760c0-96 60-164 138-176 10 30 70 30 80 0 78 12 138 80 138 176v82a32 32 0 0 1-32 32H334a32 32 0 0 1-32-32z"/>
    <circle cx="410" cy="800" r="42" fill="#ffffff"/><circle cx="550" cy="800" r="42" fill="#f7403a"/>
    <path stroke="#ffffff" stroke-width="14" stroke-linecap="round" d="M530 806c12-12 28-12 40 0"/>
    <path fill="#00594c" d="M388 784h28v10l18-10v32l-18-10v10h-28z"/>
    <path fill="#f0b18f" d="M690 560c40-10 68 14 68 50s-30 50-68 50zM690 680c34-8 58 12 58 44s-26 46-58 46zM270 560c-40 30-78 90-78 150 0 50 30 90 78 90z"/>
    <path fill="#93c90e" d="M640 60h270a50 50 0 0 1 50 50v150a50 50 0 0 1-50 50H760l-80 74v-74h-40a50 50 0 0 1-50-50V110a50 50 0 0 1 50-50z"/>
    <path stroke="#ffffff" stroke-width="26" stroke-linecap="round" d="M664 150h222M664 220h144"/>
  </svg>`,
  unframed,
)

/**
 * The outline is drawn around the origin, from -60 to 60 across and from -58 to 55 down, so that a
 * translate puts the star's middle where it is wanted.
 */
const star = 'M0-58l17 39 43 4-33 28 10 42L0 33l-37 22 10-42-33-28 43-4z'
/**
 * The middles are 134 apart and a star is 120 wide, which leaves gaps of 14: the first ends at 275
 * and the second begins at 289. The first four are green and the fifth is grey. Joining with an
 * empty string matters, because an array put straight into the template would bring commas into
 * the markup. This must stay above the drawing that inserts it.
 */
const stars = [215, 349, 483, 617, 751]
  .map(
    (x, i) => `<path fill="${i < 4 ? '#93c90e' : '#cdcdcd'}" d="${star}" transform="translate(${x} 250)"/>`,
  )
  .join('')

/** Stars given on a tablet. */
export const HowItWorksStep3Illustration = createSvg(
  `<svg viewBox="0 0 966 646">
    <rect x="68" y="24" width="830" height="560" rx="48" fill="#585858"/>
    <rect x="110" y="64" width="746" height="480" rx="18" fill="#ffffff"/>
    <path stroke="#cdcdcd" stroke-width="22" stroke-linecap="round" d="M330 140h306M270 396h426M330 456h306"/>
    ${stars}
    <path fill="#f0b18f" d="M722 300a32 32 0 0 1 64 0v120l92 24c36 10 54 40 48 76l-18 126H734c-14-60-56-96-84-140-18-30 16-58 42-36l30 28z"/>
    <path fill="#fde3cc" d="M736 300a18 18 0 0 1 36 0v20h-36z"/>
  </svg>`,
  unframed,
)
