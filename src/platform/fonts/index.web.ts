import {useEffect, useState} from 'react'
import {Asset} from 'expo-asset'
import {fontAddresses} from '../browser/fontAddresses'

/** A slow server doesn't keep people from reading in another font. */
const PATIENCE = 12_000

const load = ([family, file]: [string, number]) => {
  const address = Asset.fromModule(file).uri
  fontAddresses.set(family, address)
  const font = new FontFace(family, `url(${JSON.stringify(address)})`)
  document.fonts.add(font)
  return font.load()
}

/**
 * The font library keeps all fonts in one style sheet, and a browser forgets those that it has loaded whenever one is
 * added there: texts would change to another font for a moment, or for good without a connection.
 */
export const useLoadedFonts = (fonts: Record<string, number>) => {
  const [isSettled, setIsSettled] = useState(false)
  useEffect(() => {
    const settle = () => setIsSettled(true)
    void Promise.allSettled(Object.entries(fonts).map(load)).then(settle)
    const timer = setTimeout(settle, PATIENCE)
    return () => clearTimeout(timer)
  }, [fonts])
  return isSettled
}
