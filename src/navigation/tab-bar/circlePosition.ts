export const FOCUSED_YELLOW_CIRCLE_SIZE = 38
export const TAB_CONTAINER_WIDTH = 68
export const TAB_CONTAINER_HEIGHT = 64
export const BAR_PADDING = 10

/** The tabs are spread evenly, and narrower where a small phone has no room for all of them. */
export const tabWidth = (barWidth: number, tabs: number) =>
  Math.min(TAB_CONTAINER_WIDTH, (barWidth - 2 * BAR_PADDING) / tabs)

/** Where the circle stands behind the first tab, and how far it moves from each tab to the next. */
export const circlePosition = (barWidth: number, tabs: number) => {
  const width = tabWidth(barWidth, tabs)
  const gap = (barWidth - 2 * BAR_PADDING - width * tabs) / (tabs + 1)
  return {start: BAR_PADDING + gap + (width - FOCUSED_YELLOW_CIRCLE_SIZE) / 2, step: width + gap}
}
