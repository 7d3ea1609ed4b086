/** The host of the page on show. A user name before "@" must never pass for it: parents type their bank password here. */
export const extractHostname = (address: string) => {
  const authority = address.includes('//') ? (address.split(/[/\\]/)[2] ?? '') : address.split('/')[0]
  return authority.split('?')[0].split('#')[0].replace(/^.*@/, '').split(':')[0]
}
