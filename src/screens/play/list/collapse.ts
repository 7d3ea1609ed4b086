/** Whether the category's picture has made room for the list, and where the last drag that counted was. */
export interface Block {
  isCollapsed: boolean
  offset: number
}

/** Dragging the list down its way takes the picture away; a list that is seen whole leaves it. */
export const dragBegan = (block: Block, offset: number, isLong: boolean): Block => {
  if (block.isCollapsed || !isLong) return block
  const isAtTop = block.offset <= 0 && offset <= 0
  return {isCollapsed: isAtTop || offset > block.offset, offset}
}

/** Back at the top, the picture returns. */
export const dragEnded = (block: Block, offset: number): Block => {
  if (!block.isCollapsed) return block
  const hasStayed = block.offset === 0 && offset === 0
  return {isCollapsed: !hasStayed && !(offset < block.offset && offset < 50), offset}
}
