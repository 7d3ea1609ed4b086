import type {StyleProp, ViewStyle} from 'react-native'

export interface PdfViewProps {
  url: string
  /** The first page is 1. */
  page?: number
  style?: StyleProp<ViewStyle>
}

/** Hands the document to the system's viewer. */
export type SharePdf = (url: string) => Promise<void>
