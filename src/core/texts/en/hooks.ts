/**
 * Groups user-facing text by the hook that shows it. Both permission alerts send the user to the
 * settings app to grant access. The humanReadableSensorType placeholder in promptMessage is plain
 * text here, so the caller must supply a value under exactly that name.
 */
export const hooks = {
  useCameraPermission: {
    alert: {
      title: 'Enable Camera Access',
      body: 'Access to camera is required to take pictures. Please enable the camera permission in the settings app to continue.',
    },
  },
  usePDFLink: {
    title: 'PDF preview',
  },
  usePhotoLibraryPermission: {
    alert: {
      title: 'Enable Photo Library Access',
      body: 'Access to Photo library is required to choose a picture from Gallery. Please give permission in the settings app to continue.',
    },
  },
  useBiometric: {
    temporarilyDisabled:
      'Touch ID has been temporarily disabled to protect your Zunto account. Please sign in with your password.',
    promptMessage: 'Use {{humanReadableSensorType}} to sign in to your Zunto account.',
  },
}
