/** Lifts a white card off the white cards behind it, on all its sides. */
export const halo = '0 0 40px rgba(0, 0, 0, 0.2)'
