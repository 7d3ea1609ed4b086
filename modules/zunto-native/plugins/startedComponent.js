const {withAppDelegate, withMainActivity} = require('expo/config-plugins')

const renamed = (contents, pattern, name) => {
  if (!pattern.test(contents)) throw new Error('The native project starts its component in an unknown way')
  return contents.replace(pattern, `$1"${name}"`)
}

/** The generated projects start a component called "main"; ours is registered under the name of its own. */
module.exports = (config, {name}) => {
  const android = withMainActivity(config, (activity) => {
    const {contents} = activity.modResults
    activity.modResults.contents = renamed(contents, /(getMainComponentName\(\): String = )"[^"]*"/, name)
    return activity
  })
  return withAppDelegate(android, (delegate) => {
    const {contents} = delegate.modResults
    delegate.modResults.contents = renamed(contents, /(withModuleName: )"[^"]*"/, name)
    return delegate
  })
}
