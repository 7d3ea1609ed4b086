import {Linking, Platform} from 'react-native'
import Pdf from 'react-native-pdf'
import {download} from '../files/localFile'
import {createUuid} from '../uuid'
import type {PdfViewProps, SharePdf} from './types'

export function PdfView({url, page = 1, style}: PdfViewProps) {
  // A document that was kept would hide its next version, new terms among them.
  return (
    <Pdf source={{uri: url, cache: false}} page={page} trustAllCerts={false} style={[{flex: 1}, style]} />
  )
}

const READ_PERMISSION = 1

/** Android's viewers read only local files. */
export const sharePdf: SharePdf = async (url) => {
  if (Platform.OS !== 'android') {
    await Linking.openURL(url)
    return
  }
  const file = await download(url, `${createUuid()}.pdf`)
  const {startActivityAsync} = await import('expo-intent-launcher')
  await startActivityAsync('android.intent.action.VIEW', {
    data: file.contentUri,
    type: 'application/pdf',
    flags: READ_PERMISSION,
  })
}
