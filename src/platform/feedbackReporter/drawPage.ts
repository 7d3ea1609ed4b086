/*
 * Copies the document's body, lays the copy into an SVG as a foreignObject, loads that as an image
 * and paints it on a canvas. Before that, styles, fonts and pictures are turned into data
 * addresses, through one cache for each drawing. Typed values, scroll positions and running
 * animations are written into the copy, as cloned markup doesn't carry them. Living elements and
 * their copies are paired by their position in two lists of the same order.
 */
import {fontAddresses} from '../browser/fontAddresses'
import {UNSEEN} from './unseen'

const readAsDataUrl = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(reader.result as string)
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(blob)
  })

/** A drawn picture loads nothing, so all that it shows has to stand inside. What can't be had stays empty. */
const makeEmbed = () => {
  // Keeps promises instead of results, so an address asked for again while it still loads is not
  // fetched twice.
  const known = new Map<string, Promise<string>>()
  return (address: string) => {
    const url = new URL(address, document.baseURI).href
    const embedded =
      known.get(url) ??
      fetch(url)
        .then((answer) => answer.blob())
        .then(readAsDataUrl)
        .catch(() => 'data:,')
    known.set(url, embedded)
    return embedded
  }
}
type Embed = ReturnType<typeof makeEmbed>

/**
 * Passes over addresses that are embedded already and references such as url(#mask). The group
 * holds the address without its quotes.
 */
const ADDRESS = /url\(\s*["']?((?!data:|#)[^"')]+)["']?\s*\)/g

const embedAddresses = async (css: string, embed: Embed) => {
  const found = [...css.matchAll(ADDRESS)]
  const embedded = await Promise.all(found.map(([, address]) => embed(address)))
  // Both passes use the same pattern on the same text, so the nth match takes the nth result. The
  // callback also keeps a $ in a result from being read as a replacement pattern.
  return css.replace(ADDRESS, () => `url("${embedded.shift()}")`)
}

/** Moving things stand where they are, and a drawn page shows scroll bars that the real one hides. */
const STILL = '* {animation: none !important; transition: none !important; scrollbar-width: none !important}'

const readStyles = async (embed: Embed) => {
  const rules = [...document.styleSheets].flatMap((sheet) => [...sheet.cssRules]).map((rule) => rule.cssText)
  const fonts = [...fontAddresses].map(
    ([family, address]) => `@font-face {font-family: "${family}"; src: url("${address}")}`,
  )
  return embedAddresses([...fonts, ...rules, STILL].join('\n'), embed)
}

/** The copy of an element lacks what only the living one knows. */
const settle = async (living: Element, copy: Element, embed: Embed) => {
  if (living instanceof HTMLInputElement) {
    const {value, type, checked} = living
    // The serializer writes attributes, while typed text lives in the property. A password of
    // eight characters becomes eight dots.
    copy.setAttribute('value', type === 'password' ? '•'.repeat(value.length) : value)
    copy.toggleAttribute('checked', checked)
  }
  if (living instanceof HTMLTextAreaElement) copy.textContent = living.value
  if (living instanceof HTMLImageElement) {
    // With a srcset left, the browser could prefer one of its addresses to the embedded one.
    copy.removeAttribute('srcset')
    copy.removeAttribute('loading')
    if (living.currentSrc) copy.setAttribute('src', await embed(living.currentSrc))
  }
  if (living instanceof HTMLCanvasElement || living instanceof HTMLVideoElement) {
    // A cloned canvas or video comes without its pixels, so the present frame is put into an image
    // that takes over the class and style.
    const frame = document.createElement('canvas')
    frame.width = living instanceof HTMLVideoElement ? living.videoWidth : living.width
    frame.height = living instanceof HTMLVideoElement ? living.videoHeight : living.height
    if (frame.width && frame.height) frame.getContext('2d')?.drawImage(living, 0, 0)
    const picture = document.createElement('img')
    picture.src = frame.toDataURL()
    picture.className = copy.className
    picture.setAttribute('style', copy.getAttribute('style') ?? '')
    copy.replaceWith(picture)
  }
  const style = copy.getAttribute('style')
  if (style?.includes('url(')) copy.setAttribute('style', await embedAddresses(style, embed))
  // Serialized markup has no scroll position, so the children are moved instead: scrolled down by
  // 120, they get "0px -120px". The translate property adds to the transform that holdStill may
  // have set.
  if (living.scrollTop || living.scrollLeft) {
    for (const child of copy.children)
      (child as HTMLElement).style.translate = `${-living.scrollLeft}px ${-living.scrollTop}px`
  }
}

/** Where moving elements are right now. */
const holdStill = (copyOf: Map<Element, Element>) => {
  for (const {effect} of document.getAnimations()) {
    const living = effect instanceof KeyframeEffect ? effect.target : null
    const copy = living && copyOf.get(living)
    if (!copy) continue
    // Computed values include what the animation does at this moment. They have to be written
    // down, because STILL switches the animations off in the copy.
    const {opacity, transform} = getComputedStyle(living)
    Object.assign((copy as HTMLElement).style, {opacity, transform})
  }
}

const copyPage = async () => {
  const embed = makeEmbed()
  const copy = document.body.cloneNode(true) as HTMLElement
  const living = [document.body, ...document.body.querySelectorAll('*')]
  const copies = [copy, ...copy.querySelectorAll('*')]
  // Has to come before settle, which hands the style attribute on to the images that replace
  // canvases and videos.
  holdStill(new Map(living.map((element, index) => [element, copies[index]])))
  await Promise.all(living.map((element, index) => settle(element, copies[index], embed)))
  // Elements may go only after both lists are made; earlier, the positions in them would no longer
  // match.
  copy.querySelectorAll(`script, noscript, iframe, [${UNSEEN}]`).forEach((element) => element.remove())

  const page = document.createElement('html')
  const style = document.createElement('style')
  style.textContent = await readStyles(embed)
  page.append(style, copy)
  // The SVG is parsed as XML, which needs closed tags and the XHTML namespace. The serializer
  // writes both, innerHTML wouldn't.
  return new XMLSerializer().serializeToString(page)
}

/** The page as it is seen now, as a PNG in Base64. It is drawn here and nothing leaves the browser. */
export const drawPage = async () => {
  const {innerWidth: width, innerHeight: height, devicePixelRatio: scale} = window
  const size = `width="${width}" height="${height}"`
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" ${size}><foreignObject ${size}>${await copyPage()}</foreignObject></svg>`
  const picture = new Image()
  picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`
  // The image has to be decoded before it can be painted; a malformed SVG rejects here.
  await picture.decode()

  const canvas = document.createElement('canvas')
  // Counts in device pixels to stay sharp: a window 400 wide at a scale of 2 gives 800.
  canvas.width = width * scale
  canvas.height = height * scale
  const brush = canvas.getContext('2d')
  if (!brush) throw new Error('The page can’t be drawn')
  // A page without a background of its own would otherwise come out transparent.
  brush.fillStyle = 'white'
  brush.fillRect(0, 0, canvas.width, canvas.height)
  brush.drawImage(picture, 0, 0, canvas.width, canvas.height)
  // Drops the "data:image/png;base64" before the comma.
  return canvas.toDataURL('image/png').split(',')[1]
}
