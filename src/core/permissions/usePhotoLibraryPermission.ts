/*
 * Ties the shared permission request to the photo library and the texts that explain its use.
 */
import {usePermission} from './usePermission'

export const usePhotoLibraryPermission = () => usePermission('photoLibrary', 'usePhotoLibraryPermission')
