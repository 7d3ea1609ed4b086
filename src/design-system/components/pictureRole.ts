import {Platform} from 'react-native'

/** A picture with a name is read out; one without says nothing that its screen doesn't say in words. */
export const pictureRole = (name?: string) =>
  name ? ({accessible: true, accessibilityRole: 'image'} as const) : ({'aria-hidden': true} as const)

/** For parts that only make sense together: they are read as one. A browser keeps a name only with a role. */
export const readAs = (accessibilityLabel: string) =>
  ({accessible: true, accessibilityLabel, role: Platform.OS === 'web' ? 'img' : undefined}) as const
