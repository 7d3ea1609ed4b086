/** Whether two texts name the same thing. */
export const compare = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase()
