import {Image, type ImageSourcePropType} from 'react-native'

const isFile = (source: unknown): source is {uri: string} =>
  typeof source === 'object' && source !== null && 'uri' in source && typeof source.uri === 'string'

/** A browser is told of the smallest file alone; the denser ones lie beside it. */
export const atScreenDensity = <Name extends string>(
  pictures: Record<Name, ImageSourcePropType>,
): Record<Name, ImageSourcePropType> => {
  const density = Math.min(3, Math.ceil(window.devicePixelRatio || 1))
  if (density === 1) return pictures
  const dense = Object.entries<ImageSourcePropType>(pictures).map(([name, source]) => [
    name,
    isFile(source) ? {...source, uri: source.uri.replace(/\.png$/, `@${density}x.png`)} : source,
  ])
  return Object.fromEntries(dense) as Record<Name, ImageSourcePropType>
}

const kept: HTMLImageElement[] = []

/** These are there as soon as their page is, and for whoever loses the connection, too. */
export const keepAtHand = (pictures: () => ImageSourcePropType[]) => {
  for (const picture of pictures().filter(isFile)) {
    const image = new window.Image()
    image.fetchPriority = 'low'
    // The library shows a picture that it hasn't fetched itself only after its page.
    image.onload = () => void Image.prefetch(picture.uri).catch(() => false)
    image.src = picture.uri
    kept.push(image)
  }
}
