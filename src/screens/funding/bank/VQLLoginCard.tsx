/*
 * Takes the parent through the bank's sign-in and brings back the accounts that can fund the
 * wallet. One server action covers the whole chain of sign-in, validation and account fetch, and
 * reports it as a single outcome. A successful outcome puts the accounts in the form data and the
 * flow moves on. A closed sign-in quietly resets the button, and other refusals are looked up in a
 * table of modal texts with a general one to fall back on.
 */
import {useState} from 'react'
import {useBankSignIn} from '@/components/bank-sign-in/useBankSignIn'
import type {StepProps} from '@/components/form-flow/StepFlow'
import {PageCard} from '@/components/PageCard'
import {RequestButton} from '@/components/RequestButton'
import {useTranslation} from '@/core/hooks/useTranslation'
import {images} from '@/design-system/assets/images'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'
import {useErrorModal} from '@/overlays/modal-contents/useErrorModal'
import {
  filterOutIneligibleAccounts,
  getVQLAccounts,
  orderAccountsByAccountType,
  validateVQLAccountUsedToLoadFunds,
  type VQLAccount,
} from '@/store/cards/fundingAccounts'
import {bodyOf} from '@/store/http/RequestFailure'
import type {Outcome} from '@/store/requests/serverAction'
import {useServerAction} from '@/store/requests/useServerAction'
import type {BankFunding} from './BankFunding'

/** The parent closed the bank's page: nothing to tell. */
const SIGN_IN_CLOSED = 'SIGN_IN_CLOSED'

/**
 * Gives refusals decided here the same shape as failed requests, with no failure attached because
 * nothing was thrown. The const assertion keeps ok as the literal false, which lets the type
 * checker tell a refusal from a success.
 */
const refusal = (type: string) => ({ok: false, error: {type}, failure: undefined}) as const

/** From the bank's sign-in to the accounts there that hold money, credit cards first. */
const connectVQLAccounts = (signIn: () => Promise<boolean>) => async (): Promise<Outcome<VQLAccount[]>> => {
  // One try around all the steps means a rejection from the sign-in or from either request ends up
  // as a refusal, and run's caller needs no handler of its own.
  try {
    if (!(await signIn())) return refusal(SIGN_IN_CLOSED)
    const {redirectDeepLink} = await validateVQLAccountUsedToLoadFunds()
    // This type has no entry in the table of texts below, so the parent sees the general error.
    if (!redirectDeepLink) return refusal('NOT_VALIDATED')
    const {accounts} = await getVQLAccounts()
    // Looks at the list before filtering. If filtering then removes every account, the outcome is
    // still a success with an empty list, and the account page explains that there is nothing
    // eligible.
    if (accounts.length === 0) return refusal('NO_ELIGIBLE_ACCOUNTS')
    return {ok: true, value: filterOutIneligibleAccounts(orderAccountsByAccountType(accounts))}
  } catch (failure) {
    // The body carries the type that picks the modal text, while the original failure travels
    // along beside it.
    return {ok: false, error: bodyOf(failure), failure}
  }
}

/**
 * The refusals that have a text of their own; the record type below makes the compiler ask for an
 * entry for each.
 */
type VQLAccountLoadFundsErrorType = 'ACCOUNT_DOES_NOT_MATCH_KYC' | 'NO_ELIGIBLE_ACCOUNTS'

const closing = {imageSource: images.bankKyc, button: {label: 'Close'}}

const ADD_FUNDS_VQL_LOGIN_ERROR_STATES: Record<VQLAccountLoadFundsErrorType, ErrorModalContent> = {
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
 * Accepts anything, as a refusal's body may be missing or have another shape. NO_ELIGIBLE_ACCOUNTS
 * finds its own text, while NOT_VALIDATED or an undefined error gets the general one.
 */
const contentOfLoginError = (error: unknown) => {
  const type = (error as {type?: VQLAccountLoadFundsErrorType} | undefined)?.type
  return (type && ADD_FUNDS_VQL_LOGIN_ERROR_STATES[type]) ?? defaultErrorContent.uhoh
}

/** The parent signs in at the bank, which then names the accounts. */
export const VQLLoginCard = ({addToFormData, goToNextPage}: StepProps<BankFunding>) => {
  const {t} = useTranslation(['vqlAddFunds', 'common'])
  const {signIn, sheet} = useBankSignIn('funding')
  const connection = useServerAction(connectVQLAccounts)
  const openError = useErrorModal()
  // Serves only as the button's key: going from 0 to 1 makes React discard the old button and
  // mount a fresh one.
  const [changesOfMind, setChangesOfMind] = useState(0)

  const connect = async () => {
    const outcome = await connection.run(signIn)
    // Only the data is handled here; turning the page is left to the button's onDone, which has to
    // find the accounts already stored.
    if (outcome.ok) addToFormData({vqlAccounts: outcome.value})
    else if ((outcome.error as {type?: string} | undefined)?.type === SIGN_IN_CLOSED)
      setChangesOfMind((count) => count + 1)
  }

  return (
    <PageCard alignItems="center">
      <Image source="moneyHandNew" mb={30} />
      <Text variant="body0-bold" accessibilityRole="header" textAlign="center">
        {t('loginCard.title')}
      </Text>
      <Text variant="body1-book" textAlign="center" mt={10} mb={30}>
        {t('loginCard.body')}
      </Text>
      <RequestButton
        // A closed sign-in is no failure to be shown: a new button can be pressed at once.
        key={changesOfMind}
        label={t('common:next')}
        request={connection}
        holdsPage={false}
        onPress={() => void connect()}
        onDone={goToNextPage}
        onRefused={(error) => openError(contentOfLoginError(error))}
      />
      {sheet}
    </PageCard>
  )
}
