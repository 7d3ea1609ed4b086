/** Lengths and distances come as a base value and some extra bits. */
const LENGTHS = [
  3, 4, 5, 6, 7, 8, 9, 10, 11, 13, 15, 17, 19, 23, 27, 31, 35, 43, 51, 59, 67, 83, 99, 115, 131, 163, 195,
  227, 258,
]
/**
 * Says how many extra bits follow the length symbol at the same index of LENGTHS. Symbol 265 has
 * index 8, base 11 and 1 extra bit, so it stands for 11 or 12.
 */
const LENGTH_BITS = [0, 0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 2, 2, 2, 2, 3, 3, 3, 3, 4, 4, 4, 4, 5, 5, 5, 5, 0]
const DISTANCES = [
  1, 2, 3, 4, 5, 7, 9, 13, 17, 25, 33, 49, 65, 97, 129, 193, 257, 385, 513, 769, 1025, 1537, 2049, 3073, 4097,
  6145, 8193, 12289, 16385, 24577,
]
const DISTANCE_BITS = [
  0, 0, 0, 0, 1, 1, 2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 7, 7, 8, 8, 9, 9, 10, 10, 11, 11, 12, 12, 13, 13,
]
/**
 * A block with its own codes sends the lengths for its helper code in this order and may stop
 * early; symbols that are left out keep length 0.
 */
const ORDER = [16, 17, 18, 0, 8, 7, 9, 6, 10, 5, 11, 4, 12, 3, 13, 2, 14, 1, 15]
const LONGEST_CODE = 15

/** How many codes there are of each length, and their symbols in order. */
interface Codes {
  counts: Uint16Array
  symbols: number[]
}

/**
 * Lengths alone define the codes: shorter ones come first, and equal lengths go by symbol. [2, 1,
 * 0, 2] gives the symbols 1, 0, 3 for the codes 0, 10 and 11; length 0 marks a symbol that isn't
 * used.
 */
const makeCodes = (lengths: number[]): Codes => {
  const counts = new Uint16Array(LONGEST_CODE + 1)
  for (const length of lengths) if (length) counts[length]++
  const symbols = lengths
    .map((length, symbol) => ({length, symbol}))
    .filter(({length}) => length)
    .sort((one, other) => one.length - other.length || one.symbol - other.symbol)
  return {counts, symbols: symbols.map(({symbol}) => symbol)}
}

const fixedLengths = [
  ...Array<number>(144).fill(8),
  ...Array<number>(112).fill(9),
  ...Array<number>(24).fill(7),
  ...Array<number>(8).fill(8),
]
const fixed = {literals: makeCodes(fixedLengths), distances: makeCodes(Array<number>(30).fill(5))}

/** Unpacks a "deflate" stream: phones' script engines have nothing for it. Gives as many bytes as are expected. */
export function inflate(packed: Uint8Array, size: number): Uint8Array {
  const unpacked = new Uint8Array(size)
  let written = 0
  let place = 0
  let held = 0
  let heldBits = 0

  // Takes bits from the low end of `held` and loads a byte only when too few are left, so fewer
  // than 8 remain after each call. copyPlain relies on that.
  const bits = (count: number): number => {
    while (heldBits < count) {
      if (place >= packed.length) throw new Error('The data ends too early')
      held |= packed[place++] << heldBits
      heldBits += 8
    }
    const value = held & ((1 << count) - 1)
    held >>>= count
    heldBits -= count
    return value
  }

  // Grows the code bit by bit, its highest bit first. `first` is the lowest code of the current
  // length, `index` the place of that code's symbol. With the fixed literals, seven zero bits give
  // symbols[0], which is 256; 00110000 is met with first = 24 << 1 = 48 and index = 24, which
  // gives symbol 0.
  const symbol = ({counts, symbols}: Codes): number => {
    let code = 0
    let first = 0
    let index = 0
    for (let length = 1; length <= LONGEST_CODE; length++) {
      code |= bits(1)
      const count = counts[length]
      if (code - count < first) return symbols[index + code - first]
      index += count
      first = (first + count) << 1
      code <<= 1
    }
    throw new Error('The data holds an unknown code')
  }

  const readCodes = () => {
    const literalCount = bits(5) + 257
    const distanceCount = bits(5) + 1
    const orderCount = bits(4) + 4
    const short = Array<number>(ORDER.length).fill(0)
    for (const at of ORDER.slice(0, orderCount)) short[at] = bits(3)
    const codes = makeCodes(short)
    const lengths: number[] = []
    // Both sets of lengths are read as one run, since a repeat may pass from the literals into the
    // distances; they are parted only afterwards.
    while (lengths.length < literalCount + distanceCount) {
      const next = symbol(codes)
      if (next < 16) lengths.push(next)
      else if (next === 16) lengths.push(...Array<number>(3 + bits(2)).fill(lengths.at(-1) ?? 0))
      else lengths.push(...Array<number>(next === 17 ? 3 + bits(3) : 11 + bits(7)).fill(0))
    }
    return {
      literals: makeCodes(lengths.slice(0, literalCount)),
      distances: makeCodes(lengths.slice(literalCount)),
    }
  }

  const copyPlain = () => {
    // Plain data starts at a whole byte, so what is left of the current one is dropped.
    held = heldBits = 0
    const length = packed[place] | (packed[place + 1] << 8)
    // Passes over two bytes of length and the two that hold its complement.
    place += 4
    unpacked.set(packed.subarray(place, place + length), written)
    place += length
    written += length
  }

  const copyCoded = ({literals, distances}: typeof fixed) => {
    for (;;) {
      const next = symbol(literals)
      if (next === 256) return
      if (next < 256) unpacked[written++] = next
      else {
        const length = LENGTHS[next - 257] + bits(LENGTH_BITS[next - 257])
        const code = symbol(distances)
        const distance = DISTANCES[code] + bits(DISTANCE_BITS[code])
        // Goes byte by byte because the source may overlap what is being written: distance 1 and
        // length 5 repeat the last byte five times.
        for (let left = length; left > 0; left--, written++) unpacked[written] = unpacked[written - distance]
      }
    }
  }

  let isLast = false
  while (!isLast) {
    isLast = bits(1) === 1
    const kind = bits(2)
    if (kind === 0) copyPlain()
    else copyCoded(kind === 1 ? fixed : readCodes())
  }
  return unpacked
}
