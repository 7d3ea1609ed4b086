import {useFonts} from 'expo-font'

/** The faces of the one typeface, by the names that styles give them. */
export const fontFaces = {
  regular: 'Nunito-Regular',
  bold: 'Nunito-Bold',
  black: 'Nunito-Black',
} as const

export type FontFace = keyof typeof fontFaces

/** Whether the faces are there; no text is drawn before. A face that can't be loaded holds nobody up. */
export const useFontFaces = () => {
  const [isLoaded, error] = useFonts({
    [fontFaces.regular]: require('@expo-google-fonts/nunito/400Regular/Nunito_400Regular.ttf'),
    [fontFaces.bold]: require('@expo-google-fonts/nunito/700Bold/Nunito_700Bold.ttf'),
    [fontFaces.black]: require('@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf'),
  })
  return isLoaded || error !== null
}
