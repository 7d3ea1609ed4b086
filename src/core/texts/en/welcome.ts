/**
 * Wording of the welcome screen: loginCTA marks its link with a span, while its accessibility
 * label says much the same without markup.
 */
export const welcome = {
  createParentAccountCTA: 'Create a parent account',
  createChildAccountCTA: 'Create a child account',
  loginCTA: 'Already a member? <LoginLink>Log In</LoginLink>',
  accessibilityLabels: {
    Logo: 'Logo',
    realLifeMoneymanagement: 'Teaching kids real life money management skills',
    createParentAccountCTA: 'Press to create a parent account',
    createChildAccountCTA: 'Press to create a child account',
    loginCTA: 'Already a member? Press to login',
  },
}
