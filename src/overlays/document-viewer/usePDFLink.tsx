/*
 * Gives a component a handler that opens a PDF in the modal named pdfViewer. The viewer gets that
 * modal's own closeModal for its done button, and its share button hands the same url to the
 * platform.
 */
import Svg, {Path} from 'react-native-svg'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {PdfView, sharePdf} from '@/platform/pdf'
import {ModalHeader} from '../route-modal-contents/ModalHeader'
import {useModal} from '../route-modal/useModal'

const ShareIcon = () => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" stroke="black" strokeWidth={1.5}>
    <Path
      d="M10 13V2M6.5 5 10 1.5 13.5 5M6 8.5H4v10h12v-10h-2"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)

type PdfViewerProps = {url: string; page?: number; onClose: () => void}

const PdfViewer = ({url, page, onClose}: PdfViewerProps) => {
  const {t} = useTranslation(['hooks', 'common'])
  // The catch keeps a rejected share from surfacing as an unhandled rejection; nothing is shown
  // for it.
  const share = () => sharePdf(url).catch(() => {})
  return (
    <Box flex={1} backgroundColor="white">
      <ModalHeader
        title={t('usePDFLink.title')}
        leftCorner={{body: t('common:done'), onPress: onClose}}
        rightCorner={{body: <ShareIcon />, accessibilityLabel: 'Share', onPress: share}}
      />
      <PdfView url={url} page={page} />
    </Box>
  )
}

/** Opens a document of the back end inside the application, at the given page. */
export const usePDFLink = (url: string, page = 1) => {
  const {openModal, closeModal} = useModal({name: 'pdfViewer'})
  // The viewer is created at the press, with the url and page of the render that this handler came
  // from. A later change of either doesn't reach a viewer already open.
  const handleViewPDF = async () =>
    openModal({component: <PdfViewer url={url} page={page} onClose={closeModal} />})
  return {handleViewPDF}
}
