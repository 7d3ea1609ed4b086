const TABLE = Uint32Array.from({length: 256}, (_, byte) => {
  let rest = byte
  for (let bit = 0; bit < 8; bit++) rest = rest & 1 ? 0xedb88320 ^ (rest >>> 1) : rest >>> 1
  return rest
})

const checksumOf = (bytes: Uint8Array) =>
  ~bytes.reduce((rest, byte) => TABLE[(rest ^ byte) & 0xff] ^ (rest >>> 8), -1) >>> 0

/** Little-endian numbers, each with its width in bytes. */
const numbers = (...fields: [width: 2 | 4, value: number][]) =>
  fields.flatMap(([width, value]) =>
    Array.from({length: width}, (_, place) => (value >>> (8 * place)) & 0xff),
  )

/** The first of January 1980, the format's beginning: nobody reads the moment. */
const DAY = 0x21

/** An archive of one file, which is kept as it is. */
export const zip = (name: string, text: string): Uint8Array<ArrayBuffer> => {
  const nameBytes = new TextEncoder().encode(name)
  const content = new TextEncoder().encode(text)
  const about = numbers(
    ...([
      [2, 20],
      [2, 0],
      [2, 0],
      [2, 0],
      [2, DAY],
    ] as [2, number][]),
    ...([
      [4, checksumOf(content)],
      [4, content.length],
      [4, content.length],
    ] as [4, number][]),
    ...([
      [2, nameBytes.length],
      [2, 0],
    ] as [2, number][]),
  )
  const file = [...numbers([4, 0x04034b50]), ...about, ...nameBytes]
  const entry = [
    ...numbers([4, 0x02014b50], [2, 20]),
    ...about,
    ...numbers([2, 0], [2, 0], [2, 0], [4, 0], [4, 0]),
    ...nameBytes,
  ]
  const start = file.length + content.length
  const end = numbers(
    ...([
      [4, 0x06054b50],
      [2, 0],
      [2, 0],
      [2, 1],
      [2, 1],
    ] as [2 | 4, number][]),
    ...([
      [4, entry.length],
      [4, start],
      [2, 0],
    ] as [2 | 4, number][]),
  )
  const archive = new Uint8Array(start + entry.length + end.length)
  archive.set(file)
  archive.set(content, file.length)
  archive.set([...entry, ...end], start)
  return archive
}
