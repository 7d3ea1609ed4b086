import {setStringAsync} from 'expo-clipboard'

interface Clipboard {
  /** Whether the text is there now: a browser may refuse. */
  setText(text: string): Promise<boolean>
}

export const clipboard: Clipboard = {
  setText: (text) => setStringAsync(text).catch(() => false),
}
