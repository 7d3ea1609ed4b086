/**
 * Holds the English wording that asks people to update before they continue.
 */
export const app = {
  deprecated: {
    title: 'Time for a new look!',
    body: 'A new version of the Zunto app is available featuring our new look and feel.  Download the latest update to continue.',
    button: 'Update Zunto',
  },
}
