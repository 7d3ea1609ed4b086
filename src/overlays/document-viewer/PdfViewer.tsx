/*
 * Shows a PDF under a header whose left corner closes it and whose right corner shares the same
 * url.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {PdfView, sharePdf} from '@/platform/pdf'
import {ModalHeader} from '../route-modal-contents/ModalHeader'
import {ShareIcon} from './ShareIcon'

type PdfViewerProps = {url: string; page?: number; onClose: () => void}

export const PdfViewer = ({url, page, onClose}: PdfViewerProps) => {
  const {t} = useTranslation(['hooks', 'common'])
  // A share that rejects is dropped here: the viewer stays open and no unhandled rejection is left
  // behind.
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
