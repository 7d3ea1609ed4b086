/*
 * Demands a channel only while the Slack switch is on.
 */
import {boolean, string} from 'yup'

export const slackFormValidation = {
  slackSwitch: boolean(),
  slackChannel: string().when('slackSwitch', {
    is: true,
    then: (rule) => rule.required('Channel is required'),
  }),
}
