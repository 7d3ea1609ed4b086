/*
 * Draws the sandbox's specimen documents as SVG strings: both sides of a licence, a passport page
 * and a selfie. A request enters through drawDocument, which looks up the drawing by name and
 * hands it the holder. The licence and passport drawings assemble their content from text, field,
 * portrait and code, and sheet then puts paper, fine lines and the SPECIMEN stamp around it. Bar
 * codes come from drawCode, which is asynchronous, so every drawing returns a promise.
 */
import {escape} from '../pages/html'
import {drawCode} from './codes'
import {writeLicence, writePassport} from './fields'
import {SPECIMENS, type Holder, type SpecimenName} from './specimens'

const INK = '#1d2333'
const QUIET = '#5c6479'

/**
 * Only `words` is escaped, which a street such as "12 rue de l'Érable" needs; `more` goes into the
 * tag as it stands, so pass ready-made attributes there. In SVG, `y` is the baseline of the
 * letters, not their top.
 */
const text = (x: number, y: number, size: number, words: string, more = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" ${more}>${escape(words)}</text>`

/**
 * The value's baseline lies 32 below the label's: a field at y 180 has its value at 212. A second
 * line of the same value, such as the first name at 248, is placed by the caller with text.
 */
const field = (x: number, y: number, label: string, value: string) =>
  text(x, y, 17, label, `fill="${QUIET}"`) + text(x, y + 32, 29, value, 'font-weight="700"')

/** Everybody who is on these documents looks like this. */
const portrait = (x: number, y: number, width: number) => `
  <svg x="${x}" y="${y}" width="${width}" height="${width * 1.25}" viewBox="0 0 200 250">
    <rect width="200" height="250" fill="#dfe6ee"/>
    <path d="M12 250c4-46 38-62 88-62s84 16 88 62z" fill="#35507a"/>
    <path d="M76 160h48v38c0 14-48 14-48 0z" fill="#c98f6b"/>
    <path d="M42 110C36 40 70 22 102 22s64 20 58 92c-2 22-8 50-8 50l-12-60-82 2-8 58s-7-32-8-54z" fill="#3b2a22"/>
    <ellipse cx="101" cy="112" rx="45" ry="58" fill="#e0aa84"/>
    <path d="M54 104c10-34 40-44 58-42 20 2 32 16 36 42 6-44-12-66-46-66s-54 24-48 66z" fill="#3b2a22"/>
    <path d="M68 96c6-5 16-5 22-1M112 95c6-4 16-4 22 1" stroke="#3b2a22" stroke-width="4" fill="none" stroke-linecap="round"/>
    <g fill="#fff"><ellipse cx="80" cy="110" rx="9" ry="6"/><ellipse cx="122" cy="110" rx="9" ry="6"/></g>
    <g fill="#2b1d17"><circle cx="80" cy="110" r="5"/><circle cx="122" cy="110" r="5"/></g>
    <path d="M101 112l-6 22c2 4 10 4 13 1" stroke="#b97a55" stroke-width="3" fill="none" stroke-linecap="round"/>
    <path d="M84 148c8 7 26 7 34 0" stroke="#a3483f" stroke-width="5" fill="none" stroke-linecap="round"/>
  </svg>`

/** Fine lines, as real documents have them. */
const guilloche = (width: number, height: number, colour: string) =>
  Array.from({length: 14}, (_, line) => {
    // Fourteen lines have thirteen gaps, so dividing by 13 puts the first at 0 and the last
    // exactly on the lower edge. In the path, each `t` mirrors the curve before it, so four
    // quarter-width pieces make a wave that goes up and down in turn.
    const y = (height / 13) * line
    return `<path d="M0 ${y}q${width / 8} -46 ${width / 4} 0t${width / 4} 0t${width / 4} 0t${width / 4} 0" stroke="${colour}" fill="none"/>`
  }).join('')

/**
 * Turned around the middle of the sheet, and sized by its width: 1284 / 9 gives letters of about
 * 143. The low opacity keeps the fields below it readable.
 */
const stamp = (width: number, height: number) =>
  `<text x="${width / 2}" y="${height / 2}" font-size="${width / 9}" font-weight="900" letter-spacing="14" text-anchor="middle" fill="#c0392b" opacity=".16" transform="rotate(-18 ${width / 2} ${height / 2})">SPECIMEN</text>`

/**
 * The keys of `place` become attributes of the nested svg, so they must be valid attribute names:
 * x, y, width and height here. When drawCode throws, the whole document fails instead of appearing
 * without its code.
 */
const code = async (content: string, format: 'PDF417' | 'QRCode', place: Record<string, number>) => {
  const {path, width, height} = await drawCode(content, format)
  const frame = Object.entries(place).map(([name, value]) => `${name}="${value}"`)
  // drawCode leaves out the quiet zone, so the white margin is made here: the view box starts at
  // -2 and is 4 larger, which gives two modules on each side. A symbol 25 modules wide thus gets a
  // view 29 wide. Without a kept aspect ratio the code fills its frame exactly, and crispEdges
  // avoids pale seams between neighbouring modules.
  return `<svg ${frame.join(' ')} viewBox="-2 -2 ${width + 4} ${height + 4}" preserveAspectRatio="none" shape-rendering="crispEdges"><rect x="-2" y="-2" width="100%" height="100%" fill="#fff"/><path d="${path}" fill="#000"/></svg>`
}

const CARD = {width: 1284, height: 810}

/**
 * SVG paints in the order of the markup: paper, lines, content, and the stamp last so that it lies
 * over everything. `content` is inserted as markup, so its words must have been escaped before, as
 * text does. The clip path rounds the corners of all layers at once.
 */
const sheet = ({width, height}: typeof CARD, paper: string, line: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="Helvetica, Arial, sans-serif" fill="${INK}">
    <clipPath id="card"><rect width="${width}" height="${height}" rx="44"/></clipPath>
    <g clip-path="url(#card)"><rect width="${width}" height="${height}" fill="${paper}"/>${guilloche(width, height, line)}${content}${stamp(width, height)}</g>
  </svg>`

/**
 * The QR code holds nothing but the licence number; the full set of fields is on the back. City,
 * province and postal code go on as a second line below the address field, 36 under its value.
 */
const licenceFront = async (holder: Holder) =>
  sheet(
    CARD,
    '#eaf1f6',
    '#bcd0de',
    `<rect width="${CARD.width}" height="118" fill="#27506e"/>
    ${text(48, 74, 42, 'Driver’s Licence · Permis de conduire', 'font-weight="700" fill="#fff"')}
    ${portrait(48, 158, 336)}
    ${field(430, 180, 'Name / Nom', holder.lastName)}
    ${text(430, 248, 29, holder.firstName, 'font-weight="700"')}
    ${field(430, 306, 'Date of birth / Date de naissance', holder.dateOfBirth)}
    ${field(430, 392, 'Number / Numéro', holder.licenceNumber)}
    ${field(430, 478, 'Address / Adresse', `${holder.street}, ${holder.unit}`)}
    ${text(430, 546, 29, `${holder.city} ${holder.province} ${holder.postalCode}`, 'font-weight="700"')}
    ${field(48, 650, 'Class / Classe', '5')}
    ${text(48, 760, 20, 'SPECIMEN: invented, valid nowhere', `fill="${QUIET}"`)}
    ${await code(holder.licenceNumber, 'QRCode', {x: 1010, y: 536, width: 226, height: 226})}`,
  )

/**
 * The wide PDF417 code carries all that writeLicence puts out, so readLicence can get the holder
 * back from a picture of this side.
 */
const licenceBack = async (holder: Holder) =>
  sheet(
    CARD,
    '#eef0f2',
    '#cfd6db',
    `<rect y="52" width="${CARD.width}" height="112" fill="#2a2d33"/>
    ${await code(writeLicence(holder), 'PDF417', {x: 62, y: 232, width: 1160, height: 380})}
    ${text(62, 690, 26, 'SPECIMEN of a driver’s licence: invented, valid nowhere')}
    ${text(62, 736, 26, holder.licenceNumber, `fill="${QUIET}"`)}`,
  )

/**
 * Gives the two lines at the foot of the passport, each filled up with '<' to 44 characters. For
 * camille they begin with P<CANSPECIMEN<<CAMILLE and ZZ000001<0CAN8804120. padEnd only lengthens,
 * so a very long name would make its line longer than 44.
 */
const mrz = ({lastName, firstName, passportNumber, dateOfBirth}: Holder) => {
  // NFD splits an accented letter into the letter and its accent, and the replacement drops the
  // accent: Spécimen becomes SPECIMEN. Spaces and hyphens stay.
  const plain = (words: string) =>
    words
      .normalize('NFD')
      .replace(/[\u0300-\u036f]/g, '')
      .toUpperCase()
  return [
    `P<CAN${plain(lastName)}<<${plain(firstName)}`,
    `${passportNumber}<0CAN${dateOfBirth.slice(2).replace(/-/g, '')}0`,
  ].map((line) => line.padEnd(44, '<'))
}

const PAGE = {width: 1250, height: 880}

/**
 * The two lines from mrz stand at 752 and 816, in a monospaced font so that their characters
 * align. They are full of '<', so they have to go through text and its escaping.
 */
const passport = async (holder: Holder) =>
  sheet(
    PAGE,
    '#f3efe6',
    '#dccfb6',
    `${text(48, 78, 38, 'PASSPORT · PASSEPORT', 'font-weight="700" fill="#6b2430"')}
    ${portrait(48, 130, 380)}
    ${field(476, 160, 'Surname / Nom', holder.lastName)}
    ${field(476, 246, 'Given names / Prénoms', holder.firstName)}
    ${field(476, 332, 'Date of birth / Date de naissance', holder.dateOfBirth)}
    ${field(476, 418, 'Passport no. / No de passeport', holder.passportNumber)}
    ${text(476, 540, 20, 'SPECIMEN: invented, valid nowhere', `fill="${QUIET}"`)}
    ${await code(writePassport(holder), 'QRCode', {x: 950, y: 350, width: 252, height: 252})}
    ${mrz(holder)
      .map((line, index) =>
        text(48, 752 + index * 64, 42, line, 'font-family="Courier New, Courier, monospace"'),
      )
      .join('')}`,
  )

/**
 * Needs no holder, as the portrait is the same for everybody. At a width of 800 it is 1000 high,
 * which fills the square from top to bottom and leaves 100 on each side.
 */
const selfie = async () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="1000" height="1000" viewBox="0 0 1000 1000"><rect width="1000" height="1000" fill="#dfe6ee"/>${portrait(100, 0, 800)}</svg>`

/**
 * `satisfies` checks each function but keeps the exact keys, from which DocumentName is derived. A
 * new drawing added here is therefore known to the type, the list and the check below.
 */
const DRAWINGS = {
  'licence-front': licenceFront,
  'licence-back': licenceBack,
  passport,
  selfie,
} satisfies Record<string, (holder: Holder) => Promise<string>>

export type DocumentName = keyof typeof DRAWINGS
export const DOCUMENTS = Object.keys(DRAWINGS) as DocumentName[]
/**
 * Looks at own keys only, so an inherited name such as "toString" is turned down before
 * drawDocument would look it up.
 */
export const isDocument = (name: string): name is DocumentName => Object.hasOwn(DRAWINGS, name)

/** A document of nobody, as SVG. */
export const drawDocument = (name: DocumentName, holder: SpecimenName = 'camille') =>
  DRAWINGS[name](SPECIMENS[holder])
