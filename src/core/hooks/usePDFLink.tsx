import {PdfViewer} from '@/overlays/document-viewer/PdfViewer'
import {useModal} from '@/overlays/route-modal/useModal'

/** Opens a document of the back end inside the application, at the given page. */
export const usePDFLink = (url: string, page = 1) => {
  const {openModal, closeModal} = useModal({name: 'pdfViewer'})
  const handleViewPDF = async () =>
    openModal({component: <PdfViewer url={url} page={page} onClose={closeModal} />})
  return {handleViewPDF}
}
