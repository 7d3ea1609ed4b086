const {AndroidConfig, withAndroidManifest} = require('expo/config-plugins')

const {ensureToolsAvailable, getMainApplicationOrThrow} = AndroidConfig.Manifest

/** Libraries bring backup rules of their own, and a build with two sets of them fails. */
module.exports = (config) =>
  withAndroidManifest(config, (manifest) => {
    ensureToolsAvailable(manifest.modResults)
    getMainApplicationOrThrow(manifest.modResults).$['tools:replace'] =
      'android:allowBackup,android:dataExtractionRules,android:fullBackupContent'
    return manifest
  })
