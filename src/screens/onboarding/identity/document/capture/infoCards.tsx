/*
 * Makes the pages that come before each scan of a document. They differ only in texts, picture and
 * docType, which infoCard fixes once; the flow's two callbacks pass through from the step props to
 * CaptureInfoCard.
 */
import {Svg} from '@/design-system/components/Svg'
import {MiSnapDocTypes} from '@/platform/documentCapture/MiSnapDocTypes'
import {DLBackIcon, DLFrontIcon} from '../layout'
import type {DocumentStepProps} from '../types'
import {CaptureInfoCard, type CaptureInfoCardProps} from './CaptureInfoCard'

/**
 * Call it at module level, as below. Called inside a render it would give a new component type
 * each time, and React would mount the page afresh and lose its state.
 */
const infoCard =
  (side: Pick<CaptureInfoCardProps, 'texts' | 'picture' | 'docType'>) =>
  ({addToFormData, goToNextPage}: DocumentStepProps) => (
    <CaptureInfoCard {...side} addToFormData={addToFormData} goToNextPage={goToNextPage} />
  )

export const InfoDLFrontCard = infoCard({
  texts: 'infoDLFronCard',
  picture: <DLFrontIcon />,
  docType: MiSnapDocTypes.DRIVERS_FRONT_DOCTYPE,
})

export const InfoDLBackCard = infoCard({
  texts: 'infoDLBackCard',
  picture: <DLBackIcon />,
  docType: MiSnapDocTypes.DRIVERS_BACK_DOCTYPE,
})

export const InfoPassportFrontCard = infoCard({
  texts: 'infoPassportFrontCard',
  picture: <Svg source="PassportFrontIcon" alignSelf="center" mb={30} />,
  docType: MiSnapDocTypes.PASSPORT_DOCTYPE,
})
