/**
 * Holds the wording for the free-access offer and for each kind of subscriber. The card text is
 * split so that contactUs can be its own link between body1 and body2, whose edge spaces keep the
 * words apart. In the settings texts the dollar sign before the price placeholder is a literal
 * character: with a price of 2.99 the trial text reads $2.99/mo. These strings must keep ordinary
 * quotes, since backticks would make JavaScript evaluate that part as an expression.
 */
export const subscription = {
  freeForLifeOfferCard: {
    title: 'Get Free Access to Zunto for Life!',
    body1: 'If your child has or opens a VQL Student banking account you can get free access to Zunto! Just ',
    contactUs: 'Contact Us',
    body2: " to verify your child's VQL account",
    buttonLabel: 'Activate Offer',
  },
  settingsScreen: {
    title: 'Zunto Subscription',
    freeTrialInfo:
      "You're currently accessing Zunto through a free trial, once your trial ends your Zunto Wallet will be charged ${{price}}/mo. You can cancel anytime by <contact>contacting support.</contact>",
    payingUserInfo:
      "You're currently subscribed to Zunto as a {{pricingType}} user, your Zunto wallet will be charged ${{price}} on your next subscription payment date. You can cancel anytime by <contact>contacting support.</contact>",
    contactingSupport: 'contacting support.',
    supportAccessibilityLabel: 'Open the support chat dialogue',
    contactUs: 'contact us',
    tavoOffer:
      "You can get <bold>free access to Zunto</bold> if you open or confirm your child's VQL Tavo banking account! Just <contact>contact us</contact> to verify your child's account.",
    grandfatheredFreeForLifeInfo:
      'As part of our founding user base, you are accessing Zunto for free. You can cancel your account any time by <contact>contacting support.</contact>',
    freeForLifeInfo:
      'Congratulations, you have free access to Zunto! You can cancel your account with Zunto at anytime by <contact>contacting support</contact>',
  },
}
