import {useImperativeHandle, useState, type Ref} from 'react'
import {metrics} from '@/design-system/theme/metrics'
import {FallingPieces, type Piece} from '@/platform/fallingPieces'
import {motion} from '@/platform/motion'

/** How much confetti falls, how long and how densely, for a strength from 0 to 1. */
const confettiSettings = (strength: number) => {
  const s = Math.min(1, Math.max(0, strength || 0))
  return {confettiCount: 400 * s, duration: 7000 - 4000 * s, timeout: 90 - 85 * s}
}

const COLORS = ['#FD8451', '#05dbad', '#00cade', '#ff889d', '#d0Aeff']

export interface ConfettiHandle {
  start: () => void
  stop: () => void
}

interface ConfettiProps {
  /** From none at 0 to a storm at 1. */
  strength?: number
  playOnMount?: boolean
  ref?: Ref<ConfettiHandle>
}

/** A rain of paper; none for those who asked their system for less motion. */
const throwPieces = (strength: number): Piece[] => {
  if (motion.isReduced()) return []
  const {confettiCount, timeout} = confettiSettings(strength)
  return Array.from({length: Math.round(confettiCount)}, (_, index) => ({
    left: Math.random() * metrics.screenWidth,
    // Pieces leave in small handfuls, one after the other.
    delay: Math.floor(index / 4) * timeout,
    color: COLORS[index % COLORS.length],
    sway: (Math.random() - 0.5) * 80,
    isRound: index % 3 === 0,
  }))
}

export const Confetti = ({strength = 1, playOnMount = false, ref}: ConfettiProps) => {
  const [pieces, setPieces] = useState(() => (playOnMount ? throwPieces(strength) : []))
  const [thrownAt, setThrownAt] = useState(strength)
  if (thrownAt !== strength) {
    setThrownAt(strength)
    setPieces([])
  }

  const start = () => setPieces(throwPieces(strength))
  const stop = () => setPieces([])
  useImperativeHandle(ref, () => ({start, stop}))

  if (pieces.length === 0) return null
  return <FallingPieces pieces={pieces} duration={confettiSettings(strength).duration} onEnd={stop} />
}
