/*
 * Shows a document in a frame with the browser's own PDF viewer, and shares it by opening it in a
 * new tab.
 */
import {View} from 'react-native'
import type {PdfViewProps, SharePdf} from './types'

export function PdfView({url, page = 1, style}: PdfViewProps) {
  return (
    <View style={[{flex: 1}, style]}>
      <iframe src={`${url}#page=${page}`} title="PDF" style={{flex: 1, width: '100%', border: 'none'}} />
    </View>
  )
}

/**
 * With `noopener` the new tab gets no `window.opener` that leads back to this page.
 */
export const sharePdf: SharePdf = async (url) => void window.open(url, '_blank', 'noopener')
