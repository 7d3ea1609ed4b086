/** The host of the page on show. A user name before "@" must never pass for it: parents type their bank password here. */
export const extractHostname = (address: string) => {
  const authority = address.includes('//') ? (address.split(/[/\\]/)[2] ?? '') : address.split('/')[0]
  return authority.split('?')[0].split('#')[0].replace(/^.*@/, '').split(':')[0]
}

const ROOM = 30

/** A host's end says whose it is, so a long one loses its beginning: "bank.example.sign-in.evil.example" is no bank. */
export const shownHostname = (address: string) => {
  const host = extractHostname(address)
  return host.length > ROOM ? `…${host.slice(1 - ROOM)}` : host
}
