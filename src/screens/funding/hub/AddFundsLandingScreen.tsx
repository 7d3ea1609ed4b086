import {ScrollView, StyleSheet} from 'react-native'
import {navigate} from '@/navigation/navigation'
import {PullToRefresh} from '@/platform/refresh'
import {useAppSelector} from '@/store/hooks'
import {
  getInteracLoadRequests,
  getInteracLoadRequestTemplates,
  getInteracRecipients,
} from '@/store/interac/actions'
import {
  selectInteracLoading,
  selectInteracLoadRequestTemplatesErrored,
  selectInteracRecipientsErrored,
} from '@/store/interac/selectors'
import {useLoadIfLost} from '@/store/requests/useLoadIfLost'
import type {AppThunk, RootState} from '@/store/types'
import {Italic} from '../emphasis'
import {InteracSavedRequestsSection} from './InteracSavedRequestsSection'
import {WayToAddFunds} from './WayToAddFunds'

const AddFundsInteracSection = () => (
  <WayToAddFunds
    picture="interac"
    name="Interac e-Transfer"
    title={
      <>
        <Italic>Interac</Italic> e-Transfer
      </>
    }
    onContinue={() => navigate('AddFundsInterac')}
  >
    Add funds to your Zunto Wallet using the <Italic>Interac</Italic> e-Transfer Request Money feature.
  </WayToAddFunds>
)

const AddFundsVQLSection = () => (
  <WayToAddFunds
    picture="vqlLogo"
    name="VQL Online Banking"
    title="VQL Online Banking"
    onContinue={() => navigate('AddFunds')}
  >
    Add funds from your VQL personal chequing account or VQL credit card.
  </WayToAddFunds>
)

const loadRequests = () => (dispatch: Parameters<AppThunk>[0]) =>
  Promise.all([
    dispatch(getInteracLoadRequestTemplates()),
    dispatch(getInteracLoadRequests()),
    dispatch(getInteracRecipients()),
  ])

const selectHasGaps = (state: RootState) =>
  selectInteracLoadRequestTemplatesErrored(state).length > 0 ||
  selectInteracRecipientsErrored(state).length > 0

/** The ways of adding money to the wallet, with the requests that can be repeated at a press. */
export const AddFundsLandingScreen = () => {
  const refreshing = useAppSelector(selectInteracLoading)
  const {reload} = useLoadIfLost(selectHasGaps, loadRequests)

  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={() => void reload()} />}
    >
      <AddFundsInteracSection />
      <InteracSavedRequestsSection />
      <AddFundsVQLSection />
    </ScrollView>
  )
}

const styles = StyleSheet.create({content: {padding: 20, gap: 20}})
