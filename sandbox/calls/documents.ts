/*
 * Serves what is opened by address and not through a signed-in call: terms, pictures, place
 * lookups, the support chat and the bank's pages. An upload is recognised by the ticket in its
 * path, which a signed-in call gave out beforehand.
 */
import {findBankSignIn, passBankSignIn} from '../domains/bankSignIn'
import {text} from '../domains/input'
import {findPicture, receivePicture} from '../domains/pictures'
import {findPlaces, placeDetails} from '../domains/places'
import {bankSignedInPage, bankSignInPage} from '../pages/bank'
import {makePdf} from '../pages/pdf'
import {supportChatPage} from '../pages/supportChat'
import {TERMS, termsPage} from '../pages/terms'
import {Answer, page, type OpenCalls} from './calls'

/**
 * Built once, on loading: a document named "privacy" would get /terms/privacy/html and
 * /terms/privacy/pdf. Names must differ, or the later document replaces the earlier one's routes.
 */
const termsCalls: OpenCalls = Object.fromEntries(
  Object.values(TERMS).flatMap((document) => [
    [`GET /terms/${document.name}/html`, () => page(termsPage(document))],
    [
      `GET /terms/${document.name}/pdf`,
      () => new Answer(200, makePdf(document), {'content-type': 'application/pdf'}),
    ],
  ]),
)

export const documentCalls: OpenCalls = {
  ...termsCalls,

  'PUT /pictures/uploads/:ticket': ({world, params, bytes}) => receivePicture(world, params.ticket, bytes),
  'GET /pictures/profile-images/:file': ({world, params}) =>
    new Answer(200, findPicture(world, `/profile-images/${params.file}`), {'content-type': 'image/jpeg'}),

  'GET /places/place/autocomplete/json': ({query}) => ({predictions: findPlaces(query.input ?? '')}),
  'GET /places/place/details/json': ({query}) => ({result: placeDetails(query.place_id)}),

  'GET /support-chat': ({world, query}) =>
    page(supportChatPage(world.members.find(({memberId}) => memberId === query.member))),

  // The bank's own pages, which the application shows in a frame.
  'GET /browser-cookie/user-cookie/:id': ({world, params}) =>
    page(bankSignInPage(findBankSignIn(world, params.id))),
  'POST /bank/:id/sign-in': ({world, params, body}) => {
    passBankSignIn(world, params.id, text(body, 'customer'))
    // A 303 makes the browser go on with GET, the method that the page below is registered for, so
    // reloading that page doesn't post the form again.
    return new Answer(303, undefined, {location: '/bank/vql-login'})
  },
  'GET /bank/vql-login': () => page(bankSignedInPage),
}
