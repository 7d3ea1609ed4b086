import {Svg} from '@/design-system/components/Svg'
import {MiSnapDocTypes} from '@/platform/documentCapture/MiSnapDocTypes'
import {DLBackIcon, DLFrontIcon} from '../layout'
import type {DocumentStepProps} from '../types'
import {CaptureInfoCard} from './CaptureInfoCard'

export const InfoDLBackCard = ({addToFormData, goToNextPage}: DocumentStepProps) => (
  <CaptureInfoCard
    texts="infoDLBackCard"
    picture={<DLBackIcon />}
    docType={MiSnapDocTypes.DRIVERS_BACK_DOCTYPE}
    {...{addToFormData, goToNextPage}}
  />
)

export const InfoPassportFrontCard = ({addToFormData, goToNextPage}: DocumentStepProps) => (
  <CaptureInfoCard
    texts="infoPassportFrontCard"
    picture={<Svg source="PassportFrontIcon" alignSelf="center" mb={30} />}
    docType={MiSnapDocTypes.PASSPORT_DOCTYPE}
    {...{addToFormData, goToNextPage}}
  />
)

export const InfoDLFrontCard = ({addToFormData, goToNextPage}: DocumentStepProps) => (
  <CaptureInfoCard
    texts="infoDLFronCard"
    picture={<DLFrontIcon />}
    docType={MiSnapDocTypes.DRIVERS_FRONT_DOCTYPE}
    {...{addToFormData, goToNextPage}}
  />
)
