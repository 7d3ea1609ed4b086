export interface Piece {
  /** Where it falls, and how far it drifts aside on its way. */
  left: number
  sway: number
  /** When it leaves, in milliseconds. */
  delay: number
  color: string
  isRound: boolean
}

export interface FallingPiecesProps {
  pieces: readonly Piece[]
  /** How long one piece falls, in milliseconds. */
  duration: number
  onEnd: () => void
}

export const PIECE = {width: 7.5, height: 10.5, radius: 3.75} as const

/** A piece turns as it drifts. */
export const DEGREES_A_POINT = 20

export const lengthOf = ({pieces, duration}: Pick<FallingPiecesProps, 'pieces' | 'duration'>) =>
  duration + (pieces.at(-1)?.delay ?? 0)
