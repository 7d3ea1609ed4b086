const {withMainActivity} = require('expo/config-plugins')

const START = 'super.onCreate(null)'
const LINES = [
  // The task switcher's picture is taken before the application has had time to cover itself.
  'if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)',
  'else window.addFlags(android.view.WindowManager.LayoutParams.FLAG_SECURE)',
  // Opened from the list of recent applications, it is given the link that once started it again.
  'if (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) intent.data = null',
]

/** What Android's activity does at its start besides what is generated. */
module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const {contents} = activity.modResults
    if (contents.includes(LINES[0])) return activity
    if (!contents.includes(START)) throw new Error('The main activity starts in an unknown way')
    activity.modResults.contents = contents.replace(START, [START, ...LINES].join('\n    '))
    return activity
  })
