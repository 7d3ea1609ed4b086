/*
 * Sets up CaptureInfoCard for the back of a driver's licence, with its texts, its picture and the
 * document type for the camera.
 */
import {MiSnapDocTypes} from '@/platform/documentCapture/MiSnapDocTypes'
import {DLBackIcon} from '../layout'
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
