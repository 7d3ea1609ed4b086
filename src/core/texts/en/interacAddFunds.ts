/**
 * Holds the text for a sent money request. The description has four fragments around three gaps,
 * so values go in by position: with 50, Sam and 30 it reads "request for 50 has been sent to Sam.
 * Once…expire in 30 days." Edge spaces and the leading full stop are part of the joins.
 */
export const interacAddFunds = {
  headerTitle: 'Add Funds',
  success: {
    title: 'Success',
    description: [
      'Your money request for ',
      ' has been sent to ',
      ". Once it's transferred it will appear in your wallet.\n\nIf not completed, your request will expire in ",
      ' days.',
    ],
    backToHome: 'Back to Home',
    cancelRequest: 'Cancel Request',
  },
}
