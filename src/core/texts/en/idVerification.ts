/**
 * Provides the general wording around identity verification: header, introduction, exit warning
 * and step names. The exit text tells users that leaving erases what they entered, so it must stay
 * in line with what the flow does on exit.
 */
export const idVerification = {
  headerTitle: 'ID Verification',
  welcomeScreen: {
    description:
      'In order to continue, we need to verify your identity.\n\nThis is a compliance requirement that ensures the protection of our customers and prevents fraud.\n\nAll information collected is encrypted and stored in compliance with the Canadian Privacy Act requirements.',
  },
  exitFlowModal: {
    name: 'Are you sure you want to leave?',
    title: 'Are you sure you want to leave?',
    body: 'Leaving ID Verification will erase all information previously provided.',
  },
  progressSteps: {
    scan: 'Scan your ID',
    selfie: 'Take a Selfie',
    about: 'Tell us about yourself',
  },
}
