import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import type {TutorialHeading} from './useTutorialsData'
import {ZuntoTutorialModal} from './ZuntoTutorialModal'

export const useOpenTutorial = () => {
  const {openModal} = useModalSlot()
  return ({pages}: TutorialHeading) =>
    openModal({name: 'Zunto tutorial', component: <ZuntoTutorialModal pages={pages} />})
}
