export const notificationTypes = [
  {label: 'SMS', value: 'SMS'},
  {label: 'Email', value: 'EMAIL'},
] as const
