/**
 * The words that SessionExpired spreads into its page as props.
 */
export const sessionExpiredText = {
  title: 'Uh oh!',
  paragraph: 'Your session timed out due to inactivity. Please log in again.',
}
