import {prepareZXingModule, readBarcodes} from 'zxing-wasm/reader'
import reader from 'zxing-wasm/reader/zxing_reader.wasm'

// The package would fetch its reader from another company's servers.
prepareZXingModule({overrides: {locateFile: () => reader}})

/** What the bar code on a licence's back says, when there is one in the picture. */
export async function readBarcode(picture: ImageData): Promise<string | undefined> {
  const [found] = await readBarcodes(picture, {
    formats: ['PDF417'],
    tryHarder: true,
    maxNumberOfSymbols: 1,
    // Control characters part the fields, and must not be spelt out.
    textMode: 'Plain',
  })
  return found?.isValid ? found.text : undefined
}
