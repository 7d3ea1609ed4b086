/**
 * Holds the labels for the settings area, including card controls, help and security. The label
 * for turning on biometric sign-in needs a humanReadableSensorType value, whereas
 * biometricDisabled speaks of biometrics in general and so needs none.
 */
export const settings = {
  childCard: {
    title: 'Card Controls',
  },
  help: {
    title: 'Help',
    chatWithUs: 'Chat with us',
    visitOurHelpCentre: 'Visit our Help Centre',
  },
  security: {
    enableBioauth: 'Enable {{humanReadableSensorType}} Authentication',
    changePassword: 'Change password',
    bioAuth: 'Biometric Authentication',
  },
  biometricDisabled: {
    title: 'Biometric Not Enabled',
    body: 'Sign in to your Zunto account with biometric! If your device has biometric authentication, go to settings to enable it. You’ll be prompted on the next sign-in to use it with Zunto.',
    gotoSettings: 'Go to Settings',
  },
}
