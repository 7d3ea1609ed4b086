/*
 * Maps the type of a failed bank login to the modal shown for it, with a general text for
 * everything else.
 */
import {images} from '@/design-system/assets/images'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'

export type VQLAccountLoadFundsErrorType = 'ACCOUNT_DOES_NOT_MATCH_KYC' | 'NO_ELIGIBLE_ACCOUNTS'

/**
 * Shared by both entries; its button has a label and no press handler.
 */
const closing = {imageSource: images.bankKyc, button: {label: 'Close'}}

/**
 * The record type makes the compiler demand a text for each named error type.
 */
export const ADD_FUNDS_VQL_LOGIN_ERROR_STATES: Record<VQLAccountLoadFundsErrorType, ErrorModalContent> = {
  ACCOUNT_DOES_NOT_MATCH_KYC: {
    ...closing,
    title: 'Incorrect Bank Account',
    body: 'It looks like your Zunto account is associated with a different bank account. Please add funds to your Wallet using the correct account.',
  },
  NO_ELIGIBLE_ACCOUNTS: {
    ...closing,
    title: 'No Eligible VQL Products',
    body: 'It looks like you do not have any eligible VQL products to fund your Wallet. Your Zunto Wallet can be funded through any Canadian currency VQL Chequing Account or VQL Credit Card.',
  },
}

/**
 * The cast is only a hint to the compiler: an undefined error, or a type outside the table such as
 * 'NOT_VALIDATED', gets the general content.
 */
export const contentOfLoginError = (error: unknown) => {
  const type = (error as {type?: VQLAccountLoadFundsErrorType} | undefined)?.type
  return (type && ADD_FUNDS_VQL_LOGIN_ERROR_STATES[type]) ?? defaultErrorContent.uhoh
}
