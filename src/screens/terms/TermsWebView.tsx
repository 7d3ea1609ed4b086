import {useRef, useState} from 'react'
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ActivityIndicator,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native'
import {RequestButton, type RequestButtonProps} from '@/components/RequestButton'
import {ZuntoCard} from '@/components/ZuntoCard'
import {Config} from '@/core/config/Config'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton, type ZuntoButtonProps} from '@/design-system/components/ZuntoButton'
import {metrics, useScreenWidth} from '@/design-system/theme/metrics'
import {theme} from '@/design-system/theme/theme'
import {usePDFLink} from '@/overlays/document-viewer/usePDFLink'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useWhenFailed} from '@/overlays/modal-slot/useWhenFailed'
import {WebDocument} from '@/platform/webDocument'

/** So close to its end a document counts as read. */
const PADDING_BOTTOM = 30

/** Knows when a document has been read to its end, which one that fits into the view is at once. */
const useReadToEnd = (isRequired: boolean) => {
  const [isRead, setRead] = useState(!isRequired)
  const seen = useRef({view: 0, offset: 0, content: 0, document: 0})

  const look = (change: Partial<typeof seen.current>) => {
    const {view, offset, content, document} = Object.assign(seen.current, change)
    // Until the document has taken its place, nothing has been read.
    const isThere = document > 0 && content >= document
    if (isThere && view + offset >= content - PADDING_BOTTOM) setRead(true)
  }

  return {
    isRead,
    setDocumentHeight: (document: number) => look({document}),
    scrollProps: {
      onLayout: ({nativeEvent}: LayoutChangeEvent) => look({view: nativeEvent.layout.height}),
      onContentSizeChange: (_width: number, content: number) => look({content}),
      onScroll: ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
        if (Config.E2E_TEST) setRead(true)
        look({offset: nativeEvent.contentOffset.y})
      },
      scrollEventThrottle: 16,
    },
  }
}

const CARD_SPACE = 20
/** The last button stands above an iPhone's home line. */
const PANEL_BOTTOM = metrics.isIOS && metrics.hasNotch ? metrics.bottomSafeAreaViewHeight : CARD_SPACE

type AcceptButtonProps = Pick<
  ZuntoButtonProps,
  'label' | 'theme' | 'isLoading' | 'isFailed' | 'onLoadingFinish'
> &
  Partial<Pick<RequestButtonProps, 'request' | 'onDone' | 'onRefused'>>

interface TermsWebViewProps {
  htmlURL: string
  pdfURL: string
  /** Read out where nothing else on the page tells it: the document itself comes later. */
  name?: string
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
  name,
  confirmationText,
  acceptButtonProps: {request, onDone, onRefused, ...button},
  onTermsAccept,
  disableAcceptUntilScroll = true,
}: TermsWebViewProps) => {
  const {openModal} = useModalSlot()
  const documentWidth = useScreenWidth() - 4 * CARD_SPACE
  const {handleViewPDF} = usePDFLink(pdfURL)
  const {isRead, setDocumentHeight, scrollProps} = useReadToEnd(disableAcceptUntilScroll)
  const [isLoading, setLoading] = useState(true)
  const [attempt, setAttempt] = useState(1)
  const [failedAttempt, setFailedAttempt] = useState(0)

  const show = (height: number) => {
    setLoading(false)
    setDocumentHeight(height)
  }

  const loadAgain = () => {
    setLoading(true)
    setAttempt(attempt + 1)
  }

  const fail = () => {
    setLoading(false)
    setFailedAttempt(attempt)
  }

  useWhenFailed(failedAttempt, () => {
    const {uhoh} = defaultErrorContent
    openModal({
      name: uhoh.title,
      component: <ErrorModal {...uhoh} button={{...uhoh.button, onPress: loadAgain}} />,
    })
  })

  const accept = {...button, disabled: !isRead, onPress: () => void onTermsAccept(true)}

  return (
    <Box flex={1}>
      {name ? (
        <Text accessibilityRole="header" position="absolute" color="transparent">
          {name}
        </Text>
      ) : null}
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
            <RequestButton {...accept} {...{request, onDone, onRefused}} />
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
