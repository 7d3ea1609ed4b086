/**
 * Holds the English wording that explains tracking before consent is asked. `body1` ends in a
 * colon, so the two reasons have to follow it directly.
 */
export const appTrackingTransparency = {
  title: 'Help Us Improve',
  body1:
    'By clicking ‘Allow Tracking’, you’ll only share how the app was installed and your other activity within the Zunto app. This helps us to:',
  reasonsList1: 'Reach more people like you and grow our community.',
  reasonsList2: 'Make improvements to the Zunto app.',
  body2: 'You can change this at any time, in your phone’s settings.',
}
