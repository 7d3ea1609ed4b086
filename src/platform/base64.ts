/** More arguments than this and a call fails. */
const MOST = 8192

export const encodeBase64 = (bytes: Uint8Array) => {
  let binary = ''
  for (let start = 0; start < bytes.length; start += MOST)
    binary += String.fromCharCode(...bytes.subarray(start, start + MOST))
  return btoa(binary)
}

export const decodeBase64 = (text: string) =>
  Uint8Array.from(atob(text), (character) => character.charCodeAt(0))
