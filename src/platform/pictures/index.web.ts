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

/** The other connections of the browser are for what the page itself shows. */
const AT_A_TIME = 3

const waiting: string[] = []
const kept: HTMLImageElement[] = []

const fetchNext = () => {
  const uri = waiting.shift()
  if (!uri) return
  const image = new window.Image()
  image.fetchPriority = 'low'
  image.onerror = fetchNext
  image.onload = () => {
    // The library shows a picture that it hasn't fetched itself only after its page.
    void Image.prefetch(uri).catch(() => false)
    fetchNext()
  }
  image.src = uri
  kept.push(image)
}

/** These are there as soon as their page is, and for whoever loses the connection, too. */
export const keepAtHand = (pictures: () => ImageSourcePropType[]) => {
  waiting.push(
    ...pictures()
      .filter(isFile)
      .map(({uri}) => uri),
  )
  for (let lane = 0; lane < AT_A_TIME; lane += 1) fetchNext()
}
