/*
 * Shares one loading flag and its setter with whatever is rendered below the provider.
 */
import {createContext, useContext} from 'react'

type ZLoader = {
  setIsLoading: (isLoading: boolean) => void
  isLoaderShowing: boolean
}

export type IWithZLoaderProps = ZLoader

/**
 * Without a provider the setter does nothing and the flag stays false.
 */
export const ZLoaderContext = createContext<ZLoader>({
  setIsLoading: () => {},
  isLoaderShowing: false,
})

/** The one blocking loader of the application. */
export const useZLoader = () => useContext(ZLoaderContext)
