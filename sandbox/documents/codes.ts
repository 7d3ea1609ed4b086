import {readFileSync} from 'node:fs'

/** The library is large, and only who photographs a document needs it. */
const loadLibrary = async () => {
  const library = await import('zxing-wasm/full')
  // By itself it would fetch the file from another company's servers.
  const wasmBinary = new Uint8Array(readFileSync(require.resolve('zxing-wasm/full/zxing_full.wasm'))).buffer
  library.prepareZXingModule({overrides: {wasmBinary}})
  return library
}

let loading: ReturnType<typeof loadLibrary> | undefined
const library = () => (loading ??= loadLibrary())

type Format = 'PDF417' | 'QRCode'

/** The code as a drawing: its modules in a path, one unit each. */
export const drawCode = async (text: string, format: Format) => {
  const {writeBarcode} = await library()
  const {symbol, error} = await writeBarcode(text, {format, addQuietZones: false})
  if (error) throw new Error(error)
  const {data, width, height} = symbol
  const modules = Array.from(data).flatMap((light, at) =>
    light ? [] : [`M${at % width} ${Math.floor(at / width)}h1v1h-1z`],
  )
  return {path: modules.join(''), width, height}
}

interface Pixels {
  data: Uint8ClampedArray
  width: number
  height: number
}

export const readCode = async (pixels: Pixels, format: Format): Promise<string | undefined> => {
  const {readBarcodes} = await library()
  const [found] = await readBarcodes(pixels as ImageData, {
    formats: [format],
    tryHarder: true,
    textMode: 'Plain',
  })
  return found?.isValid ? found.text : undefined
}
