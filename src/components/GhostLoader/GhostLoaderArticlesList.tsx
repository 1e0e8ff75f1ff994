/*
 * Draws three article rows, each a thumbnail with a pill, a title and two body lines to its right.
 * The sizes are worked out once, when the module loads, and each row only adds its own top.
 */
import { screenSize } from '@/platform/size'
import { BorderRadius, Spacing, SPACING_GUTTER, SPACING_OUTSIDE } from '@/theme/sizes'
import { LineHeight } from '@/theme/typeScale'
import { GhostLoader } from './GhostLoader'

const screen = screenSize()
/**
 * On a screen 400 wide this gives 119 by 112.
 */
const thumbnail = { width: 0.35 * screen.width * 0.85, height: (0.35 * screen.width) / 1.25 }
const pill = LineHeight.EXTRA_SMALL + 2 * Spacing.XS
const title = LineHeight.HEADING_THREE
const body = LineHeight.BODY
/**
 * The thumbnail starts at SPACING_OUTSIDE, so this leaves a gap of Spacing.M between it and the
 * texts.
 */
const x = Spacing.M + thumbnail.width + SPACING_OUTSIDE
/** The width that the thumbnail and the margins take from each line. */
const taken = thumbnail.width + 2 * SPACING_OUTSIDE + SPACING_GUTTER

/**
 * Each top adds up the heights above it, so a change to one line moves those below.
 */
const Article = ({ y }: { y: number }) => (
  <>
    <GhostLoader.Rect x={SPACING_OUTSIDE} y={y} {...thumbnail} rx={BorderRadius.MEDIUM} />
    <GhostLoader.Rect x={x} y={y} width={screen.width / 1.7 - taken} height={pill} rx={pill / 2} />
    <GhostLoader.Rect x={x} y={y + pill + Spacing.XS} width={screen.width / 1.5 - taken} height={title} />
    <GhostLoader.Rect x={x} y={y + pill + title + Spacing.S} width={screen.width - taken} height={body} />
    <GhostLoader.Rect
      x={x}
      y={y + pill + title + Spacing.S + body + Spacing.XS}
      width={screen.width - taken}
      height={body}
    />
  </>
)

export const GhostLoaderArticlesList = () => (
  <GhostLoader ghostLoaderTestId="ghost-loader-articles-list" {...screen}>
    {[0, 1, 2].map((row) => (
      <Article key={row} y={row * (Spacing.L + thumbnail.height)} />
    ))}
  </GhostLoader>
)
