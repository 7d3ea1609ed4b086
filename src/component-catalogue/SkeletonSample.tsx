import type {PropsWithChildren} from 'react'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {useSkeletonData} from '@/design-system/skeleton/useSkeletonData'

/** Shows its content as it looks while a screen's data is on its way. */
export const SkeletonSample = ({isLoading, children}: PropsWithChildren<{isLoading: boolean}>) => {
  const {connector} = useSkeletonData(
    {realData: isLoading, placeHolderData: true, isLoadingPredicate: () => isLoading},
    [isLoading],
  )
  return <SkeletonArea connect={connector}>{children}</SkeletonArea>
}
