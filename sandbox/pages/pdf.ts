/*
 * Writes terms as a PDF by hand. makePdf makes one list of lines, cuts it into pages, numbers the
 * objects and joins them while noting where each one begins. The table at the end repeats those
 * positions, so whatever is added to the file has to be counted too.
 */
import type {Terms} from './terms'

const LINE_LENGTH = 88
/**
 * Lines stand 15 points apart from height 760 down, so the 48th lies at 760 - 47 * 15 = 55, still
 * above the page's edge.
 */
const LINES_PER_PAGE = 48

/**
 * Counts letters, not their widths. A word longer than the limit stays whole on its own line.
 */
const wrap = (text: string) => {
  const lines = ['']
  for (const word of text.split(' ')) {
    const line = `${lines.at(-1)} ${word}`.trim()
    if (line.length > LINE_LENGTH) lines.push(word)
    else lines[lines.length - 1] = line
  }
  return lines
}

/** The built-in typefaces know these letters by octal escapes of the Windows character set. */
const encode = (line: string) =>
  line
    .replace(/[\\()]/g, '\\$&')
    .replace(/’/g, '\\222')
    .replace(/[^\x20-\x7e]/g, (letter) => `\\${letter.charCodeAt(0).toString(8).padStart(3, '0')}`)

/** A plain document, as many pages long as it needs. */
export const makePdf = ({title, sections}: Terms): Buffer => {
  const lines = [
    title,
    '',
    ...sections.flatMap(([heading, text], index) => [`${index + 1}. ${heading}`, ...wrap(text), '']),
  ]
  const pageCount = Math.ceil(lines.length / LINES_PER_PAGE)
  const pages = Array.from({length: pageCount}, (_, index) =>
    lines.slice(index * LINES_PER_PAGE, (index + 1) * LINES_PER_PAGE),
  )
  // Objects 1 to 3 are the catalogue, the page list and the typeface. Each page then takes two:
  // the first is 4 with its content in 5, the second 6 and 7.
  const kids = pages.map((_, index) => `${4 + index * 2} 0 R`).join(' ')
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${kids}] /Count ${pageCount} >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    ...pages.flatMap((page, index) => {
      const text = `BT /F1 11 Tf 15 TL 60 760 Td ${page.map((line) => `(${encode(line)}) Tj T*`).join(' ')} ET`
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Resources << /Font << /F1 3 0 R >> >> /Contents ${5 + index * 2} 0 R >>`,
        `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
      ]
    }),
  ]
  let file = '%PDF-1.4\n'
  const offsets = objects.map((object, index) => {
    // Length in letters equals the offset in bytes, because encode leaves only ASCII and latin1
    // writes one byte for each letter.
    const offset = file.length
    file += `${index + 1} 0 obj\n${object}\nendobj\n`
    // The format wants exactly 20 bytes per entry, hence the space before the line break.
    return `${String(offset).padStart(10, '0')} 00000 n \n`
  })
  const start = file.length
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`
  return Buffer.from(file, 'latin1')
}
