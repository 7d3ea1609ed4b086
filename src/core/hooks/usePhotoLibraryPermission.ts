/*
 * Ties the shared permission request to the photo library and the texts that explain its use.
 */
import {usePermission} from '@/core/permissions/usePermission'

export const usePhotoLibraryPermission = () => usePermission('photoLibrary', 'usePhotoLibraryPermission')
