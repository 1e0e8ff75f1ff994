/*
 * Builds the icons for the health topics from their line markup alone. The topicIcon helper puts
 * the lines on the blot, in a box of 147 by 143, and its group gives them their colour and width
 * unless an element sets its own.
 */
import { createSvg } from '@/components/icons/createSvg'

/** A dark line drawing on a green blot, which looks the same in both schemes. */
const topicIcon = (lines: string) =>
  createSvg(
    `<svg viewBox="0 0 147 143" stroke-linecap="round" stroke-linejoin="round">
      <path fill="#C8E59A" d="M70 5c36-3 66 22 70 58 4 40-22 72-62 75C40 141 8 114 6 76 4 40 30 8 70 5z"/>
      <g stroke="#333333" stroke-width="4">${lines}</g>
    </svg>`,
    { color: 'rgba(0, 0, 0, 0)' },
  )

/**
 * The eye runs from 27 to 119, so its middle is 73, which both circles share.
 */
export const BrainEyeHealthIcon = topicIcon(
  `<path d="M27 73c14-21 29-31 46-31s32 10 46 31c-14 21-29 31-46 31s-32-10-46-31z"/>
  <circle cx="73" cy="73" r="18"/><circle cx="73" cy="73" r="7" fill="#333333"/>
  <path d="M73 31v-9M49 36l-5-8M97 36l5-8"/>`,
)

export const HairSkinNailsIcon = topicIcon(
  `<path d="M57 60c0 24 9 38 23 38s23-14 23-38"/>
  <path d="M55 62c-2-22 8-36 25-36s27 14 25 36c-14-1-25-7-31-17-3 9-10 15-19 17z"/>
  <path d="M60 35c-15-8-30 2-30 20 0 18 8 28 2 46 16-6 24-24 19-42"/>
  <path d="M71 96v8c0 7-16 8-23 16M89 96v8c0 7 16 8 23 16"/>`,
)

/**
 * The pulse line starts and ends at height 71, as its steps of -13, 25, -17 and 5 add up to zero.
 */
export const HeartHealthIcon = topicIcon(
  `<path d="M73 112C49 95 31 79 31 58a21 21 0 0 1 42-7 21 21 0 0 1 42 7c0 21-18 37-42 54z"/>
  <path d="M44 71h14l7-13 10 25 8-17 4 5h15"/>`,
)

export const JointBoneHealthIcon = topicIcon(
  `<path d="M62 20v22c0 7-14 6-14 18 0 13 20 15 25 4 5 11 25 9 25-4 0-12-14-11-14-18V20"/>
  <path d="M62 124v-21c0-7-14-6-14-15 0-7 5-10 11-10h28c6 0 11 3 11 10 0 9-14 8-14 15v21"/>`,
)

/**
 * The dumbbell is drawn level and then tilted by 30 degrees, anticlockwise, around the middle of
 * its bar at 73, 72.
 */
export const SportNutritionIcon = topicIcon(
  `<g transform="rotate(-30 73 72)">
    <path d="M54 67h38v10H54z"/>
    <rect x="40" y="48" width="14" height="48" rx="5"/><rect x="92" y="48" width="14" height="48" rx="5"/>
    <rect x="28" y="57" width="12" height="30" rx="5"/><rect x="106" y="57" width="12" height="30" rx="5"/>
  </g>`,
)

export const WeightManagementIcon = topicIcon(
  `<rect x="34" y="34" width="78" height="78" rx="16"/>
  <path d="M50 70a23 23 0 0 1 46 0zM73 68l9-12M50 98h46"/>`,
)
