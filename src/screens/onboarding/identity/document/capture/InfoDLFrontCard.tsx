/*
 * Sets up CaptureInfoCard for the front of a driver's licence; the texts key must keep the
 * spelling that CaptureInfoCardProps lists.
 */
import {MiSnapDocTypes} from '@/platform/documentCapture/MiSnapDocTypes'
import {DLFrontIcon} from '../layout'
import type {DocumentStepProps} from '../types'
import {CaptureInfoCard} from './CaptureInfoCard'

export const InfoDLFrontCard = ({addToFormData, goToNextPage}: DocumentStepProps) => (
  <CaptureInfoCard
    texts="infoDLFronCard"
    picture={<DLFrontIcon />}
    docType={MiSnapDocTypes.DRIVERS_FRONT_DOCTYPE}
    {...{addToFormData, goToNextPage}}
  />
)
