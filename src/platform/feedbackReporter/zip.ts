/**
 * Builds a zip archive in memory around one text. The table holds the CRC-32 step for each byte
 * value, and checksumOf runs the content through it. The zip function then lays out a header with
 * the name, the unpacked content, a directory entry and the closing record, with all numbers
 * little-endian.
 */
const TABLE = Uint32Array.from({length: 256}, (_, byte) => {
  let rest = byte
  for (let bit = 0; bit < 8; bit++) rest = rest & 1 ? 0xedb88320 ^ (rest >>> 1) : rest >>> 1
  return rest
})

/**
 * Starts with all bits set and inverts them at the end, as CRC-32 demands; the last shift makes
 * the result unsigned. Empty content gives 0.
 */
const checksumOf = (bytes: Uint8Array) =>
  ~bytes.reduce((rest, byte) => TABLE[(rest ^ byte) & 0xff] ^ (rest >>> 8), -1) >>> 0

/** Little-endian numbers. */
const numbers =
  (width: number) =>
  (...values: number[]) =>
    values.flatMap((value) => Array.from({length: width}, (_, place) => (value >>> (8 * place)) & 0xff))
const short = numbers(2)
const long = numbers(4)

/** The first of January 1980, the format's beginning: nobody reads the moment. */
const DAY = 0x21

/** An archive of one file, which is kept as it is. */
export const zip = (name: string, text: string): Uint8Array<ArrayBuffer> => {
  const nameBytes = new TextEncoder().encode(name)
  const content = new TextEncoder().encode(text)
  // The header and the directory entry share these fields in this order. The length stands twice,
  // packed and unpacked, because the content is stored as it is.
  const about = [
    ...short(20, 0, 0, 0, DAY),
    ...long(checksumOf(content), content.length, content.length),
    ...short(nameBytes.length, 0),
  ]
  const file = [...long(0x04034b50), ...about, ...nameBytes]
  const entry = [...long(0x02014b50), ...short(20), ...about, ...short(0, 0, 0), ...long(0, 0), ...nameBytes]
  const start = file.length + content.length
  const end = [...long(0x06054b50), ...short(0, 0, 1, 1), ...long(entry.length, start), ...short(0)]

  const archive = new Uint8Array(start + entry.length + end.length)
  archive.set(file)
  archive.set(content, file.length)
  archive.set([...entry, ...end], start)
  return archive
}
