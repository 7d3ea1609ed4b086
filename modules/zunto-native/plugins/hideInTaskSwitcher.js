const {withMainActivity} = require('expo/config-plugins')

const START = 'super.onCreate(null)'
const HIDE = 'if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)'

/** Android takes the task switcher's picture before the application has had time to cover itself. */
module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const {contents} = activity.modResults
    if (contents.includes(HIDE)) return activity
    if (!contents.includes(START)) throw new Error('The main activity starts in an unknown way')
    activity.modResults.contents = contents.replace(START, `${START}\n    ${HIDE}`)
    return activity
  })
