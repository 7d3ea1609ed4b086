/** The look of every card. */
export const CardDefaultProps = {p: 30, backgroundColor: 'white', shadow: 'medium', borderRadius: 15} as const
