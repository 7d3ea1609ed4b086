/*
 * Provides the wording of the referral programme, from the share screen and promo code entry to
 * tier details and legal terms. The reward figures are typed into several strings rather than
 * computed, so the short summaries and the full terms must agree. Only the address of the full
 * terms is taken from Config, and it is read once as the module loads, so a later change to Config
 * would not reach this text.
 */
import {Config} from '@/core/config/Config'

/**
 * The figures fit together: 2 referrals at $10 give $20, the next 4 at $20 give $80, and 10 more
 * at $30 give $300, which makes $400 over the 16 new members named in the terms. Changing a tier
 * therefore affects main, tierInfo, the three tier messages and the terms together. The tier
 * messages differ only in the tier number, so the caller selects one by the user's current tier
 * and uses maximumReferrls once the yearly limit is reached. tierPerReferral starts with a space
 * because it follows an amount.
 */
export const referAFriend = {
  referAndEarnCash: {
    title: 'Refer and Earn Cash',
    subtitle: 'Give $10, get up to $30',
    main: 'Earn $10 for the first 2 referrals, $20 for the next 4, then $30 each up to a maximum of $400 per year.',
    link: 'See details.',
    cta: 'Share',
    maximumReferred:
      'You’ve reached your maximum referral earnings for this year, but you can still refer your friends! They’ll earn $10 after completing their referral steps.',
  },
  promoCodeParentOnboardingScreen: {
    title: 'Promo Code',
    main: 'Do you have a referral or promo code? If you don’t see the code appear here, enter it manually.',
    accessibilityLabel: 'Enter a promo code',
    primaryCta: 'Apply Code',
    secondaryCta: 'Skip',
  },
  referEarnModal: {
    title: 'Earn your $10',
    main: 'When you onboard your child and add funds to your Wallet, both you and your friend will earn cash.',
    cta: 'Got it',
  },
  requestWithdrawalScreen: {
    information: 'Referral and other promo code bonuses cannot be withdrawn for 30 days.',
  },
  referSeeDetails: {
    screenHeaderTitle: 'TIER DETAILS',
    tierOne: 'Tier 1',
    tierTwo: 'Tier 2',
    tierThree: 'Tier 3',
    tierPerReferral: ' per referral',
    tier1Details: "Start referring to earn up to $400*. You're currently in Tier 1.",
    tier2Details: "Start referring to earn up to $400*. You're currently in Tier 2.",
    tier3Details: "Start referring to earn up to $400*. You're currently in Tier 3.",
    maximumReferrls:
      "You've earned your maximum referral of $400*. Your friends will still receive $10 when they activate their account with your referral code. ",
    tierInfo:
      '*Get $10 for the first 2 referrals, $20 for the next 4, and $30 up to a maximum of $400 per year.',
  },
  termsAndConditions: {
    title: 'Terms and Conditions',
    body: `When you send your referral code to a friend or family member who lives in Canada (excluding Quebec), is not an existing Zunto user and has never signed up to Zunto (a “New Member”), you will earn $10 in your Zunto Wallet for each of the first 2 New Members who sign up, create an account for their child and fund their Zunto Wallet, $20 for each of the next 4 New Members, and then $30 for each New Member after that, up to a maximum of 16 New Members per calendar year. The friend or family member who signs up with your referral code will earn $10 in their Zunto Wallet once they have signed up, created an account for their child and funded their Zunto Wallet. For the full terms and conditions, please visit ${Config.APP_TERMS_URL}. VQL Bank may cancel or modify this referral programme at any time. A “friend or family member” is a person with whom you have a family relationship or a personal relationship. A “family relationship” is a relationship through marriage, common-law partnership or a legal parent-child relationship, where the two of you have direct, voluntary, two-way communication. A “personal relationship” is a relationship where the two of you have had direct, voluntary, two-way communication from which it can reasonably be concluded that the relationship is personal, considering your shared interests, experiences, opinions and information, how often and how recently you have communicated, and whether you have met in person.`,
  },
}
