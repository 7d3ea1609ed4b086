/** How much confetti falls, how long and how densely, for a strength from 0 to 1. */
export const confettiSettings = (strength: number) => {
  const s = Math.min(1, Math.max(0, strength || 0))
  return {confettiCount: 400 * s, duration: 7000 - 4000 * s, timeout: 90 - 85 * s}
}
