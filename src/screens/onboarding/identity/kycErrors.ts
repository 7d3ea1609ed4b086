/*
 * Maps the back end's refusal reasons to the picture, title, text and button of an error modal.
 * The sign-in hook looks a reason up by the type in the body of a failed request and falls back to
 * a general error when the key isn't listed, so a key must match that string exactly.
 * MAX_USER_LIMIT_REACHED is also picked directly, when the check before the bank sign-in says no.
 */
import {images} from '@/design-system/assets/images'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'

/**
 * Shared by all the entries; it brings no onPress of its own.
 */
const close = {label: 'Close'}

/** What a parent reads whom the bank's profile doesn't let in, by the back end's reason. */
export const KYC_USER_ERROR_STATES: Readonly<Record<string, ErrorModalContent>> = {
  AGE_REQUIREMENT_NOT_MET: {
    imageSource: images.adultKyc,
    title: 'Age Limit',
    body: 'You must be at least 18 years old to sign up for a Zunto parent account.',
    button: close,
  },
  EXISTING_ACCOUNT: {
    imageSource: images.bankKyc,
    title: 'Bank Account Already in Use',
    body: 'The bank account you are trying to use is already associated with a Zunto account. Please use a different account.',
    button: close,
  },
  MISSING_INFORMATION: {
    imageSource: images.bankKyc,
    title: 'Missing Information',
    body: 'It looks like your bank profile is missing some information.\n\nPlease log in to VQL Online Banking to update your information.',
    button: close,
  },
  NON_CANADIAN_ADDRESS: {
    imageSource: images.bankKyc,
    title: 'App Not Available in Your Location',
    body: "It looks like you don't live in Canada! Zunto is only available to Canadian residents.",
    button: close,
  },
  MAX_USER_LIMIT_REACHED: {
    imageSource: images.zuntoInfo,
    title: 'Maximum Registrations Reached',
    body: 'Sorry, we’ve reached our registration limit. We’ve added you to the waitlist and will let you know when there’s more space.',
    button: close,
  },
}
