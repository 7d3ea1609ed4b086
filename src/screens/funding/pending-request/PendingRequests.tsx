import {useEffect, useEffectEvent, useRef, type ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {MoreInfoButton} from '@/components/help/MoreInfoButton'
import {RequestButton} from '@/components/RequestButton'
import {dateFormats, moment} from '@/core/format/dates'
import {nickNameOrFirstName} from '@/core/format/names'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Svg, type SvgName} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {Bold} from '@/design-system/theme/typography'
import {navigate} from '@/routing/navigation'
import {useIsStillShown, useScreenParams} from '@/routing/screen'
import {DialogCard} from '@/overlays/modal-contents/DialogCard'
import {useErrorModal} from '@/overlays/modal-contents/useErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {deleteInteracLoadRequest} from '@/store/interac/actions'
import {interacStatusMap} from '@/store/interac/interacStatus'
import {selectInteracRecipientById, selectInteractRecipientContactInfo} from '@/store/interac/selectors'
import type {InteracLoadRequestStatusType} from '@/store/interac/types'
import {useServerAction} from '@/store/requests/useServerAction'
import {Italic} from '../emphasis'
import {useShownRequest} from '../interac/useShownRequest'
import {cancelErrors} from './cancelErrors'
import {ConfirmCancelResult, resultOfFailure} from './ConfirmCancelResult'

const StatusModal = ({requestStatus}: {requestStatus: InteracLoadRequestStatusType}) => {
  const {closeModal} = useModalSlot()
  const status = interacStatusMap[requestStatus]
  return (
    <DialogCard>
      <Text variant="h2" accessibilityRole="header" textAlign="center" mb={10}>
        Status: {status?.title}
      </Text>
      <Text variant="body1-book" textAlign="center" mb={30}>
        {status?.description}
      </Text>
      <ZuntoButton label="Close" onPress={() => closeModal()} />
    </DialogCard>
  )
}

interface ConfirmCancelModalProps {
  interacRequestId: string
  /** Told once; also when the modal was put away while the request was on its way. */
  onResolved: (result: ConfirmCancelResult) => void
}

const ConfirmCancelModal = ({interacRequestId, onResolved}: ConfirmCancelModalProps) => {
  const cancellation = useServerAction(deleteInteracLoadRequest)
  const result = useRef<ConfirmCancelResult | undefined>(undefined)
  const isGone = useRef(false)

  const resolve = () => {
    if (result.current === undefined) return
    const ending = result.current
    result.current = undefined
    onResolved(ending)
  }
  const cancel = async () => {
    const outcome = await cancellation.run({requestId: interacRequestId})
    result.current = outcome.ok ? ConfirmCancelResult.SUCCEEDED : resultOfFailure(outcome.error)
    if (isGone.current) resolve()
  }
  const resolveLate = useEffectEvent(resolve)
  useEffect(() => {
    isGone.current = false
    return () => {
      isGone.current = true
      resolveLate()
    }
  }, [])

  return (
    <DialogCard>
      <Text variant="h2" accessibilityRole="header" textAlign="center" mb={10}>
        Cancel Request
      </Text>
      <Text variant="body1-book" textAlign="center" mb={30}>
        Are you sure you want to cancel your pending <Italic>Interac </Italic>e-Transfer?
      </Text>
      <Box flexDirection="row" width="100%">
        <ZuntoButton
          flex={1}
          m={5}
          theme="secondary"
          label="No"
          disabled={cancellation.status !== 'idle'}
          onPress={() => onResolved(ConfirmCancelResult.ABORTED)}
        />
        <RequestButton
          flex={1}
          m={5}
          label="Yes"
          request={cancellation}
          onPress={() => void cancel()}
          onDone={resolve}
          onRefused={resolve}
        />
      </Box>
    </DialogCard>
  )
}

const Row = ({svg, children, end}: {svg: SvgName; children: ReactNode; end?: ReactNode}) => (
  <Box flexDirection="row" alignItems="center" minHeight={50} mb={20}>
    <Svg source={svg} width={50} height={50} />
    <Text variant="body1-book" lineHeight={21} flex={1} ml={15}>
      {children}
    </Text>
    {end}
  </Box>
)

/** One money request that somebody hasn't answered yet, which can still be taken back. */
export const PendingRequests = () => {
  const {interactRequestId} = useScreenParams('PendingRequests')
  const request = useShownRequest(interactRequestId)
  const recipient = useAppSelector((state) => selectInteracRecipientById(state, request?.recipientId))
  const contact = useAppSelector((state) => selectInteractRecipientContactInfo(state, request?.recipientId))
  const hasInterac = useFeatureFlag('INTERAC_FEATURE')
  const {openModal, closeModal} = useModalSlot()
  const openError = useErrorModal()
  const isStillShown = useIsStillShown()

  const isMissing = !request
  useEffect(() => {
    if (isMissing) navigate('AppTabNavigator')
  }, [isMissing])
  if (!request) return null

  const {interacRequestStatus, requestAmount, requestedAt} = request
  const status = interacStatusMap[interacRequestStatus]

  const follow = (result: ConfirmCancelResult) => {
    closeModal({name: 'Confirm Cancel Transaction', overridInteractionManager: true})
    const error = cancelErrors[result]
    if (error) openError(error)
    if (result !== ConfirmCancelResult.SUCCEEDED || !isStillShown()) return
    // The cancelled request's page goes, so that nobody comes back to it.
    navigate('AppTabNavigator')
    if (hasInterac)
      navigate('AddFundsStack', {
        screen: 'AddFundsInteracCancel',
        params: {interacLoadRequest: request, interacRecipient: recipient},
      })
  }

  const explainStatus = () =>
    openModal({name: 'StatusInfo', component: <StatusModal requestStatus={interacRequestStatus} />})
  const askToCancel = () =>
    openModal({
      name: 'Confirm Cancel Transaction',
      component: <ConfirmCancelModal interacRequestId={interactRequestId} onResolved={follow} />,
      config: {isStatic: true},
    })

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Card>
        <Row svg="Person">
          Request from:{' '}
          <Bold>
            {nickNameOrFirstName({nickName: recipient?.nickName, firstName: recipient?.name})}
            {`\n(${contact ?? ''})`}
          </Bold>
        </Row>
        <Row svg="Funds">
          Amount: <Bold>$ {requestAmount}</Bold>
        </Row>
        <Row svg="CalendarIcon">
          Requested on:<Bold> {moment(requestedAt).format(dateFormats.SHORT_MONTH_DAY_YEAR)}</Bold>
        </Row>
        <Row
          svg="Pending"
          end={
            interacRequestStatus ? <MoreInfoButton about="Status" size={30} onPress={explainStatus} /> : null
          }
        >
          Status:<Bold> {status?.title}</Bold>
        </Row>
        {status?.isCancelable ? <ZuntoButton mt={10} label="Cancel Request" onPress={askToCancel} /> : null}
      </Card>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: {padding: 20},
})
