/*
 * Checks a parent's identity from a photographed document and a selfie. The code on the document's
 * front is read first, and the holder's data comes from that code for a passport or from the
 * separate barcode for a licence. verifyIdentity records the outcome on parent.idv, which also
 * serves as the counter of failures. The selfie only has to be a usable picture; it is not
 * compared with the document.
 */
import sharp from 'sharp'
import {readCode} from '../documents/codes'
import {readLicence, readPassport} from '../documents/fields'
import type {Holder} from '../documents/specimens'
import {ageOn, isDay} from '../worlds/days'
import type {World} from '../worlds/World'
import {optionalText, text, type Input} from './input'
import {requireParent, type Member} from './members'
import {refuse} from './Refusal'

const MAX_INVALID = 3
const ADULT = 18

interface Picture {
  data: Uint8ClampedArray
  width: number
  height: number
}

/** Nothing when it is no picture, too small to make anything out, or all of one colour. */
const decode = async (base64: string): Promise<Picture | undefined> => {
  const picture = sharp(Buffer.from(base64, 'base64'))
  try {
    const [{channels}, {data, info}] = await Promise.all([
      picture.stats(),
      picture.clone().ensureAlpha().raw().toBuffer({resolveWithObject: true}),
    ])
    const isPlain = channels.every(({stdev}) => stdev < 10)
    // The shorter side decides: 1000 by 299 pixels is too small, 300 by 300 is enough.
    if (isPlain || Math.min(info.width, info.height) < 300) return undefined
    return {data: new Uint8ClampedArray(data), width: info.width, height: info.height}
  } catch {
    return undefined
  }
}

/** The side with the photograph has to be sharp enough for its small code, which names the same document. */
const readDocument = async (input: Input): Promise<Partial<Holder> | undefined> => {
  const front = await decode(text(input, 'frontImage'))
  const code = front && (await readCode(front, 'QRCode'))
  if (!code) return undefined
  if (text(input, 'documentType') === 'PASSPORT_DOCTYPE') return readPassport(code)
  const licence = readLicence(optionalText(input, 'barcode') ?? '')
  // Ties the two sides together: a barcode from another licence has a different number and counts
  // as unreadable.
  return licence?.licenceNumber === code ? licence : undefined
}

const extract = ({firstName, lastName, dateOfBirth, ...holder}: Partial<Holder>) => ({
  name: {fullName: `${firstName} ${lastName}`},
  dateOfBirth,
  // A passport names no address.
  ...(holder.street && {
    address: {
      addressLine1: holder.street,
      addressLine2: holder.unit,
      city: holder.city,
      stateProvince: holder.province,
      postalCode: holder.postalCode,
      country: 'CAN',
    },
  }),
})

/** Each attempt is kept, without the pictures; after some that failed there are no more. */
export const verifyIdentity = async (world: World, caller: Member, input: Input) => {
  const parent = requireParent(caller)
  // The value is not used, but a request without it is refused before an attempt is recorded.
  text(input, 'deviceId')
  const keep = (isValid: boolean, data: object = {}) => {
    const attempt = {idvId: world.newId('idv'), isValid, createdAt: world.timestamp(), data}
    parent.idv.push(attempt)
    return attempt
  }
  const countInvalid = () => parent.idv.filter(({isValid}) => !isValid).length
  // Comes before any picture is decoded, so a used-up parent is turned away even with good
  // documents. A success does not reset the count.
  if (countInvalid() >= MAX_INVALID) return refuse({type: 'MAX_INVALID_ATTEMPTS'})

  const [holder, selfie] = await Promise.all([readDocument(input), decode(text(input, 'selfieImage'))])
  if (input.consent !== true || !selfie || !isDay(holder?.dateOfBirth ?? '')) {
    keep(false)
    // Counted after keep, so the third failure itself answers MAX_INVALID_ATTEMPTS.
    return refuse({type: countInvalid() >= MAX_INVALID ? 'MAX_INVALID_ATTEMPTS' : 'INVALID_DATA'})
  }
  const extractedData = extract(holder ?? {})
  if (ageOn(world.today(), holder?.dateOfBirth ?? '') < ADULT) {
    // Being under 18 also uses up an attempt, although the document was readable.
    keep(false)
    return refuse({type: 'AGE_REQUIREMENT_NOT_MET'})
  }
  // Fills in a missing date only; one that the parent already has stays.
  parent.dateOfBirth ||= holder?.dateOfBirth ?? ''
  const {idvId, data} = keep(true, {extractedData})
  return {idvId, data}
}
