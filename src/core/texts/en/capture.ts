/**
 * Holds the English wording for photographing documents and a face. `title` and `instruction`
 * share the same four keys, so a new kind of picture needs an entry in both.
 */
export const capture = {
  title: {
    licenceFront: 'Front of your license',
    licenceBack: 'Back of your license',
    passport: 'Passport',
    face: 'Selfie',
  },
  instruction: {
    licenceFront: 'Fit the front of your license in the outline',
    licenceBack: 'Fit the back of your license in the outline',
    passport: 'Fit the photo page in the outline',
    face: 'Fit your face in the circle',
  },
  holdStill: 'Hold still…',
  done: 'Got it!',
  capture: 'Capture',
  cancel: 'Cancel',
}
