/**
 * Supplies the text for a document-based identity check, from the introduction through scanning,
 * address, employment and tax questions. The front and back licence cards repeat the same three
 * tips, so an edit to one normally belongs in both; the passport list leaves out turning the phone
 * sideways. In idvFailed, description invites another try, while maxAttemptsDescription drops that
 * invitation and leaves only bank credentials, so the caller must choose by remaining attempts.
 * Body and hyperlink tags in idVerificationChoidCard mark tappable words and must stay paired. The
 * order of verificationSteps is the order users read.
 */
export const mitekIDVerification = {
  nextSteps: {
    title: 'Next Steps',
    description: 'Verify your identity in three simple steps – it’ll only take a few minutes!',
    disclaimer:
      "You must have a valid Canadian passport or driver's license from AB, BC, MB, NB, NS, ON, or QC in order to proceed.",
    verificationSteps: ['Scan your ID', 'Take a selfie', 'Tell Us About Yourself'],
    verifyWithVQL: 'Verify using VQL Credentials',
  },
  infoDLFronCard: {
    title: 'Driver’s License - Front',
    subtitle: 'Please scan the front of your driver’s license.',
    tipsHeading: 'For best results:',
    tipsList: [
      'Scan your license in a well-lit area, on a dark surface',
      'Flip your phone horizontally and keep your license within the outline',
      'Hold the camera and license still while we take the photo for you',
    ],
  },
  infoDLBackCard: {
    title: 'Driver’s License - Back',
    subtitle: 'Please scan the back of your driver’s license.',
    tipsHeading: 'For best results:',
    tipsList: [
      'Scan your license in a well-lit area, on a dark surface',
      'Flip your phone horizontally and keep your license within the outline',
      'Hold the camera and license still while we take the photo for you',
    ],
  },
  infoPassportFrontCard: {
    title: 'Passport',
    subtitle: 'Please scan the photo page of your passport.',
    tipsHeading: 'For best results:',
    tipsList: [
      'Scan your passport in a well-lit area, on a dark surface',
      'Keep your passport within the outline',
      'Hold the camera and passport still while we take the photo for you',
    ],
  },
  idvFailed: {
    title: ' ID Verification Failed',
    description:
      'An error occurred when trying to verify your identity. Please try again.\n\nYou can also use VQL online banking credentials to continue. If you don’t have an account, you can open one at the nearest VQL Branch',
    maxAttemptsDescription:
      'An error occurred when trying to verify your identity.\n\nYou can continue using VQL online banking credentials. If you don’t have an account, you can open one at the nearest VQL Branch.',
    tryAgainID: 'Try Again with ID',
    tryAgainVQL: 'Try Again with VQL Credentials',
  },
  addressInput: {
    title: 'Primary Address',
    description: 'Please review your address below.',
    differentMailingAddress: 'Select if your mailing address is different from your primary address.',
    mailingAddress: 'Mailing Address',
  },
  employmentQuestions: {
    title: 'Employment Information',
    description: 'We are required by law to collect your employment information',
    occupation: 'Occupation',
    chooseOccupation: 'Select your occupation',
    jobTitle: 'Job Title',
    enterJobTitle: 'Enter your job title',
  },
  taxQuestions: {
    title: 'Tax Information',
    description: 'We are required by law to collect your tax information',
    selectAnswer: 'Select answer',
    canadianTaxResident: 'Are you a resident of Canada for tax purposes?',
    whichProvince: 'Select the Province you file your taxes in',
    selectProvince: 'Select province',
    foreignTaxResident: 'Are you a resident of any foreign country for tax purposes?',
    selectAll: 'Select all countries that apply',
    selectCountries: 'Select countries',
    disclaimer: 'Note: a U.S. citizen or U.S. resident is generally considered a U.S. tax resident.',
  },
  idVerificationChoidCard: {
    title: 'Select a valid Canadian ID',
    paragraph:
      '<body>Please select the Canadian ID you would like to be verified with (or verify using <hyperlink>VQL Credentials</hyperlink>)</body>',
    cta1: "Driver's License",
    or: 'or',
    cta2: 'Passport',
    infoMessage:
      '<body>NOTICE: You are about to use our Remote ID Verification technology. If you choose to do so, we will store your ID and photo for up to one year (see <hyperlink>section 3</hyperlink> of the App Terms for full details). If you do not wish to use this technology, please exit this screen before proceeding.</body>',
  },
}
