import {useFonts} from 'expo-font'

/** Whether the fonts, each by its family's name, are there. One that can't be loaded holds nobody up. */
export const useLoadedFonts = (fonts: Record<string, number>) => {
  const [isLoaded, error] = useFonts(fonts)
  return isLoaded || error !== null
}
