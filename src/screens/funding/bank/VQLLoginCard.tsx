import {useState} from 'react'
import {useBankSignIn} from '@/components/bank-sign-in/useBankSignIn'
import type {StepProps} from '@/components/form-flow/StepFlow'
import {PageCard} from '@/components/PageCard'
import {RequestButton} from '@/components/RequestButton'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {useErrorModal} from '@/overlays/modal-contents/useErrorModal'
import {useServerAction} from '@/store/requests/useServerAction'
import type {BankFunding} from './BankFunding'
import {connectVQLAccounts, SIGN_IN_CLOSED} from './connectVQLAccounts'
import {contentOfLoginError} from './vqlLoginErrors'

/** The parent signs in at the bank, which then names the accounts. */
export const VQLLoginCard = ({addToFormData, goToNextPage}: StepProps<BankFunding>) => {
  const {t} = useTranslation(['vqlAddFunds', 'common'])
  const {signIn, sheet} = useBankSignIn('funding')
  const connection = useServerAction(connectVQLAccounts)
  const openError = useErrorModal()
  const [changesOfMind, setChangesOfMind] = useState(0)

  const connect = async () => {
    const outcome = await connection.run(signIn)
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
        onPress={() => void connect()}
        onDone={goToNextPage}
        onRefused={(error) => openError(contentOfLoginError(error))}
      />
      {sheet}
    </PageCard>
  )
}
