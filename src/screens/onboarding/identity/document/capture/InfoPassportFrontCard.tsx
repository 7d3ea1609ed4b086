/*
 * Sets up CaptureInfoCard for a passport, a single page here, with a picture taken directly from
 * Svg instead of an icon from the layout.
 */
import {MiSnapDocTypes} from '@/platform/documentCapture/MiSnapDocTypes'
import {Svg} from '@/design-system/components/Svg'
import type {DocumentStepProps} from '../types'
import {CaptureInfoCard} from './CaptureInfoCard'

export const InfoPassportFrontCard = ({addToFormData, goToNextPage}: DocumentStepProps) => (
  <CaptureInfoCard
    texts="infoPassportFrontCard"
    picture={<Svg source="PassportFrontIcon" alignSelf="center" mb={30} />}
    docType={MiSnapDocTypes.PASSPORT_DOCTYPE}
    {...{addToFormData, goToNextPage}}
  />
)
