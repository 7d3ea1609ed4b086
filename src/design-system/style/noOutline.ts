/** For fields that show their focus themselves. Browsers draw their own ring whatever its width, unless it is solid. */
export const noOutline = {outlineStyle: 'solid', outlineWidth: 0} as const
