/** The items of the chat workspace's section. */
export enum SlackComponents {
  SlackSwitch = 'slack_switch',
  SlackChannelsSelector = 'slack_channels_selector',
}
