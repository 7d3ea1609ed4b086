import {ScrollView, StyleSheet} from 'react-native'
import {navigate} from '@/navigation/navigation'
import {PullToRefresh} from '@/platform/refresh'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {
  getInteracLoadRequests,
  getInteracLoadRequestTemplates,
  getInteracRecipients,
} from '@/store/interac/actions'
import {selectInteracLoading} from '@/store/interac/selectors'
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

/** The ways of adding money to the wallet, with the requests that can be repeated at a press. */
export const AddFundsLandingScreen = () => {
  const dispatch = useAppDispatch()
  const refreshing = useAppSelector(selectInteracLoading)
  const refresh = () => {
    void dispatch(getInteracLoadRequestTemplates())
    void dispatch(getInteracLoadRequests())
    void dispatch(getInteracRecipients())
  }

  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
    >
      <AddFundsInteracSection />
      <InteracSavedRequestsSection />
      <AddFundsVQLSection />
    </ScrollView>
  )
}

const styles = StyleSheet.create({content: {padding: 20, gap: 20}})
