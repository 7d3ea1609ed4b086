/*
 * Tests verifyIdentity with drawn documents that go through real image processing. The helpers
 * turn a specimen into a base64 JPEG and a full request, and each test starts a new world, because
 * failed attempts add up on the parent. The clock stands still in March 2026, which keeps the ages
 * of the specimens constant.
 */
import sharp from 'sharp'
import {drawDocument, type DocumentName} from '../documents/draw'
import {writeLicence} from '../documents/fields'
import {SPECIMENS, type SpecimenName} from '../documents/specimens'
import {makeWorld} from '../worlds/makers'
import {verifyIdentity} from './identity'
import type {Refusal} from './Refusal'

const photograph = async (name: DocumentName, holder?: SpecimenName, blur = 0.3) =>
  (
    await sharp(Buffer.from(await drawDocument(name, holder)))
      .resize(1000)
      .blur(blur)
      .jpeg()
      .toBuffer()
  ).toString('base64')

const licenceOf = async (holder: SpecimenName, blur?: number) => ({
  deviceId: 'phone',
  consent: true,
  documentType: 'DRIVERS_FRONT_DOCTYPE',
  frontImage: await photograph('licence-front', holder, blur),
  barcode: writeLicence(SPECIMENS[holder]),
  selfieImage: await photograph('selfie'),
})

const start = () => {
  const world = makeWorld({timeZone: 'America/Toronto', now: '2026-03-14T12:00:00Z', parent: {}})
  // A refusal becomes an ordinary answer, its body, so that a test can compare refused and
  // accepted requests alike.
  const verify = (request: object) =>
    verifyIdentity(world, world.members[0], {...request}).catch(({body}: Refusal) => body)
  return {verify, parent: world.members[0]}
}

test('what a licence says is read with its accents, and no picture is kept', async () => {
  const {verify, parent} = start()
  const answer = await verify(await licenceOf('camille'))
  expect(answer).toMatchObject({
    idvId: parent.idv[0].idvId,
    data: {
      extractedData: {
        name: {fullName: 'Camille Spécimen'},
        dateOfBirth: '1988-04-12',
        address: {addressLine1: "12 rue de l'Érable", city: 'Montréal', stateProvince: 'QC'},
      },
    },
  })
  // The stored attempt has to stay small: a single photograph in base64 would go far beyond this
  // length.
  expect(JSON.stringify(parent).length).toBeLessThan(2000)
})

test('what can not be read is refused, and after the third time everything is', async () => {
  const {verify} = start()
  const good = await licenceOf('camille')
  // The order counts, as each request is awaited before the next. A blurred front and a barcode
  // from another licence are the first two failures, the bad selfie is the third and already gets
  // the final answer, and the good request then comes too late.
  const answers = [
    await verify(await licenceOf('camille', 12)),
    await verify({...good, barcode: writeLicence(SPECIMENS['too-young'])}),
    await verify({...good, selfieImage: 'bm90aGluZw=='}),
    await verify(good),
  ]
  const [invalid, noMore] = [{type: 'INVALID_DATA'}, {type: 'MAX_INVALID_ATTEMPTS'}]
  expect(answers).toEqual([invalid, invalid, noMore, noMore])
})

test('the documents of a child make no parent', async () => {
  const {verify} = start()
  expect(await verify(await licenceOf('too-young'))).toEqual({type: 'AGE_REQUIREMENT_NOT_MET'})
})
