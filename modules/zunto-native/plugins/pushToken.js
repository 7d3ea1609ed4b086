const {withInfoPlist, withPodfile, withPodfileProperties} = require('expo/config-plugins')

/** Parts of the push service's kit that Swift can't read as they come. */
const PODS = [
  ...['FirebaseCore', 'FirebaseCoreInternal', 'FirebaseInstallations', 'FirebaseMessaging'],
  ...['GoogleDataTransport', 'GoogleUtilities', 'PromisesObjC', 'nanopb'],
]

/** Links the push service's kit into the iOS shell. The token is handed to it, so it needn't listen for one. */
module.exports = (config) => {
  const withKit = withPodfileProperties(config, (properties) => {
    properties.modResults['zunto.pushToken'] = 'true'
    return properties
  })
  const withHeaders = withPodfile(withKit, (podfile) => {
    const lines = PODS.map((pod) => `  pod '${pod}', :modular_headers => true`).join('\n')
    if (!podfile.modResults.contents.includes(lines))
      podfile.modResults.contents = podfile.modResults.contents.replace(/^target .* do$/m, `$&\n${lines}`)
    return podfile
  })
  return withInfoPlist(withHeaders, (plist) => {
    plist.modResults.FirebaseAppDelegateProxyEnabled = false
    return plist
  })
}
