import {createContext, useContext, type ReactNode} from 'react'

const SkeletonContext = createContext(false)

/** Everything of the kit inside draws a grey placeholder of itself while `connect` is true. */
export const SkeletonArea = ({connect, children}: {connect: boolean; children: ReactNode}) => (
  <SkeletonContext.Provider value={connect}>{children}</SkeletonContext.Provider>
)

export const useIsSkeletonLoading = () => useContext(SkeletonContext)
