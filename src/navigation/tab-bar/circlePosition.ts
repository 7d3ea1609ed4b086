export const FOCUSED_YELLOW_CIRCLE_SIZE = 38
export const TAB_CONTAINER_WIDTH = 68
export const TAB_CONTAINER_HEIGHT = 64
export const BAR_PADDING = 10

/** How far the circle moves for the first tab, and from each tab to the next: the tabs are spread evenly. */
export const circlePosition = (barWidth: number, tabs: number) => {
  const gap = (barWidth - 2 * BAR_PADDING - TAB_CONTAINER_WIDTH * tabs) / (tabs + 1)
  return {start: gap, step: TAB_CONTAINER_WIDTH + gap}
}
