import {File, Paths} from 'expo-file-system'

/** The package's own type is empty while the browser's form is checked. */
interface LocalFile {
  uri: string
  /** Address under which other applications may read it. Android only. */
  contentUri: string
  copy(destination: LocalFile): Promise<void>
  bytes(): Promise<Uint8Array>
  delete(): void
}

export const openFile = (uri: string) => new File(uri) as unknown as LocalFile

/** A file that the system may delete when it needs room. */
export const temporaryFile = (name: string) => new File(Paths.cache, name) as unknown as LocalFile

export async function download(url: string, name: string): Promise<LocalFile> {
  return (await File.downloadFileAsync(url, new File(Paths.cache, name))) as unknown as LocalFile
}
