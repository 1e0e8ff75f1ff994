import { Stars, type StarsProps } from '@/components/Stars/Stars'

/** Stars, or other icons, whose test ids count from 0. */
export const RatingStars = (props: Omit<StarsProps, 'firstStar'>) => <Stars {...props} firstStar={0} />
