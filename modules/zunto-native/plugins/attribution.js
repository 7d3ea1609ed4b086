const {AndroidConfig, withAndroidManifest, withInfoPlist} = require('expo/config-plugins')

const {addMetaDataItemToMainApplication, getMainApplicationOrThrow} = AndroidConfig.Manifest

/**
 * Tells the client of attribution links its key, and which links are its own. The plugin that comes with the client's
 * native half spoils the header that the install attribution needs on iOS, so only that half is used.
 */
module.exports = (config, {key, domain}) => {
  const android = withAndroidManifest(config, (manifest) => {
    const application = getMainApplicationOrThrow(manifest.modResults)
    addMetaDataItemToMainApplication(application, 'io.branch.sdk.BranchKey', key)
    return manifest
  })
  return withInfoPlist(android, (plist) => {
    plist.modResults.branch_key = {live: key}
    if (domain) plist.modResults.branch_universal_link_domains = [domain]
    return plist
  })
}
