import {useLoadedFonts} from '@/platform/fonts'
import {fontFaces} from './fonts'

const files = {
  [fontFaces.regular]: require('@expo-google-fonts/nunito/400Regular/Nunito_400Regular.ttf'),
  [fontFaces.bold]: require('@expo-google-fonts/nunito/700Bold/Nunito_700Bold.ttf'),
  [fontFaces.black]: require('@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf'),
}

/** Whether the faces are there; no text is drawn before. */
export const useFontFaces = () => useLoadedFonts(files)
