/*
 * Ties the shared permission request to the camera and the texts that explain its use.
 */
import {usePermission} from './usePermission'

export const useCameraPermission = () => usePermission('camera', 'useCameraPermission')
