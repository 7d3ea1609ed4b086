/** A picture with a name is read out; one without says nothing that its screen doesn't say in words. */
export const pictureRole = (name?: string) =>
  name ? ({accessible: true, accessibilityRole: 'image'} as const) : ({'aria-hidden': true} as const)
