/** The progress at which the waiting motion turns back; from here to 1 the art ends with its check or cross. */
export const LOOP_BACK_POINT = 0.45

/** One round of the loop, and the ending. */
export const SPINNER_ANIMATION_DURATION = 2000
