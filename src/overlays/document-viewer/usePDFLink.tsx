import {PdfViewer} from './PdfViewer'
import {useModal} from '../route-modal/useModal'

/** Opens a document of the back end inside the application, at the given page. */
export const usePDFLink = (url: string, page = 1) => {
  const {openModal, closeModal} = useModal({name: 'pdfViewer'})
  const handleViewPDF = async () =>
    openModal({component: <PdfViewer url={url} page={page} onClose={closeModal} />})
  return {handleViewPDF}
}
