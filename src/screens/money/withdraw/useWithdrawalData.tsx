/*
 * Loads what the withdrawal page needs, the security answer and the withdrawal limits, and opens a
 * modal for whichever fails. Both requests go through loadInTurn and put their results in the
 * store, from which the hook reads them back. Showing the page starts the loading.
 */
import {useEffect, useEffectEvent} from 'react'
import {useIntercom} from '@/core/hooks/useIntercom'
import {goBack} from '@/navigation/navigation'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useAppSelector} from '@/store/hooks'
import {loadInTurn, type Load} from '@/store/requests/loadInTurn'
import type {Outcome} from '@/store/requests/serverAction'
import {useServerAction} from '@/store/requests/useServerAction'
import type {AppThunk} from '@/store/types'
import {requestWithdrawalLimitsData, requestWithdrawalSecurityAnswer} from '@/store/withdrawFunds/actions'
import {getWithdrawFundsSecurityAnswer, selectRequestWithdrawalLimits} from '@/store/withdrawFunds/selectors'
import {useWhenFailed} from '../useWhenFailed'
import {UnsuccessfulErrorModal} from './errorModals'

/** Both leave together, and with an old token one of them is refused. */
const inTurn = (load: Load) => (): AppThunk<Promise<Outcome>> => async (dispatch) =>
  (await dispatch(loadInTurn(load)))[0]

/** The security answer, fetched once, and what may be withdrawn, fetched anew whenever the page shows. */
export const useWithdrawalData = (isPageShowing: boolean) => {
  const {openModal} = useModalSlot()
  const {displayMessenger} = useIntercom()
  const answer = useAppSelector(getWithdrawFundsSecurityAnswer)
  const limits = useAppSelector(selectRequestWithdrawalLimits)
  const answerRequest = useServerAction(inTurn(requestWithdrawalSecurityAnswer))
  const limitsRequest = useServerAction(inTurn(requestWithdrawalLimitsData))

  // Either button repeats the request, as the page still lacks its answer after support has been
  // contacted.
  useWhenFailed(answerRequest, () =>
    openModal({
      name: 'Withdraw Unsuccessful',
      component: (
        <UnsuccessfulErrorModal
          onPress={() => void answerRequest.run()}
          onSecondaryPress={() => {
            void displayMessenger()
            void answerRequest.run()
          }}
        />
      ),
    }),
  )
  // No retry is offered here: the button leaves the page, and the limits are requested again when
  // it next shows.
  useWhenFailed(limitsRequest, () =>
    openModal({
      name: 'Unable to fetch withdrawal limits data',
      component: (
        <ErrorModal {...defaultErrorContent.uhoh} button={{label: 'Back to Settings', onPress: goBack}} />
      ),
    }),
  )

  // An effect event sees the latest answer and requests without being a dependency of the effect.
  // Were `answer` a dependency, its arrival would run the effect again and fetch the limits a
  // second time.
  const load = useEffectEvent(() => {
    if (!answer) void answerRequest.run()
    void limitsRequest.run()
  })
  useEffect(() => {
    if (isPageShowing) load()
  }, [isPageShowing])

  // True from the first render on, before the request has even started, and false once the answer
  // is there or its request has failed.
  return {answer, limits, isLoadingAnswer: !answer && !answerRequest.isFailed}
}
