import {useRef, useState} from 'react'
import {ActivityIndicator, ScrollView, StyleSheet, View} from 'react-native'
import {RequestButton, type RequestButtonProps} from '@/components/RequestButton'
import {ZuntoCard} from '@/components/ZuntoCard'
import {usePDFLink} from '@/overlays/document-viewer/usePDFLink'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton, type ZuntoButtonProps} from '@/design-system/components/ZuntoButton'
import {metrics, useScreenWidth} from '@/design-system/theme/metrics'
import {theme} from '@/design-system/theme/theme'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {WebDocument} from '@/platform/webDocument'
import {PADDING_BOTTOM, useReadToEnd} from './useReadToEnd'

const CARD_SPACE = 20
/** The last button stands above an iPhone's home line. */
const PANEL_BOTTOM = metrics.isIOS && metrics.hasNotch ? metrics.bottomSafeAreaViewHeight : CARD_SPACE

type AcceptButtonProps = Pick<
  ZuntoButtonProps,
  'label' | 'theme' | 'isLoading' | 'isFailed' | 'onLoadingFinish'
> &
  Partial<Pick<RequestButtonProps, 'request' | 'onDone' | 'onRefused' | 'holdsFlow'>>

interface TermsWebViewProps {
  htmlURL: string
  pdfURL: string
  /** What accepting means, in a sentence. */
  confirmationText?: string
  /** With a `request`, the button is that request's own. */
  acceptButtonProps: AcceptButtonProps
  onTermsAccept: (isAccepted: true) => unknown
  disableAcceptUntilScroll?: boolean
}

/** A flow's page with a legal document, which can be read whole before it is accepted. */
export const TermsWebView = ({
  htmlURL,
  pdfURL,
  confirmationText,
  acceptButtonProps: {request, onDone, onRefused, holdsFlow, ...button},
  onTermsAccept,
  disableAcceptUntilScroll = true,
}: TermsWebViewProps) => {
  const {openModal} = useModalSlot()
  const documentWidth = useScreenWidth() - 4 * CARD_SPACE
  const {handleViewPDF} = usePDFLink(pdfURL)
  const {isRead, setDocumentHeight, scrollProps} = useReadToEnd(disableAcceptUntilScroll)
  const [isLoading, setLoading] = useState(true)
  const [attempt, setAttempt] = useState(1)
  const hasFailed = useRef(false)

  const show = (height: number) => {
    setLoading(false)
    setDocumentHeight(height)
  }

  const loadAgain = () => {
    hasFailed.current = false
    setLoading(true)
    setAttempt((latest) => latest + 1)
  }

  const fail = () => {
    setLoading(false)
    if (hasFailed.current) return
    hasFailed.current = true
    const {uhoh} = defaultErrorContent
    openModal({
      name: uhoh.title,
      component: <ErrorModal {...uhoh} button={{...uhoh.button, onPress: loadAgain}} />,
    })
  }

  const accept = {...button, disabled: !isRead, onPress: () => void onTermsAccept(true)}

  return (
    <Box flex={1}>
      <View style={StyleSheet.absoluteFill}>
        <ScrollView nestedScrollEnabled contentContainerStyle={styles.content} {...scrollProps}>
          <ZuntoCard m={CARD_SPACE} p={CARD_SPACE}>
            {isLoading ? <ActivityIndicator color="black" /> : null}
            <WebDocument
              key={attempt}
              url={htmlURL}
              css={`
                .wrapper {
                  width: ${documentWidth}px;
                  padding-bottom: 10px;
                }
              `}
              onHeight={show}
              onError={fail}
            />
          </ZuntoCard>
        </ScrollView>
        <Box backgroundColor="white" p={CARD_SPACE} pb={PANEL_BOTTOM} gap={10} style={styles.panel}>
          {confirmationText ? <Text variant="body2">{confirmationText}</Text> : null}
          {request ? (
            <RequestButton {...accept} {...{request, onDone, onRefused, holdsFlow}} />
          ) : (
            <ZuntoButton {...accept} />
          )}
          <ZuntoButton theme="secondary" label="View PDF" onPress={() => void handleViewPDF()} />
        </Box>
      </View>
    </Box>
  )
}

const styles = StyleSheet.create({
  content: {paddingBottom: PADDING_BOTTOM},
  panel: {
    shadowColor: theme.colors.shadow,
    shadowOffset: {width: 0, height: -2},
    shadowRadius: 4,
    shadowOpacity: 1,
    elevation: 8,
  },
})
