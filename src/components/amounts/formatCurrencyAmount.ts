/** "$0" takes no further digit, only a point. */
export const removeLeadingZero = (text: string) =>
  text.length > 2 && text.startsWith('$0') && text[2] !== '.' ? '$0' : text

export const zeroPadIfInitiateWithDotCurrency = (text: string, length: number) =>
  text.startsWith('.') ? text.padStart(length, '0') : text

/** "1,250" is a thousand and more, "1,5" and "1,50" are written with a decimal comma. */
const withPoint = (text: string) => text.replace(/,(?=\d{3}(?!\d))/g, '').replace(/,/g, '.')

/** Shapes a typed or pasted sum of money on every change: "7" is "$7", "1,250.00" is "$1250.00". */
export const formatCurrencyAmount = (text: string) => {
  // The comma first, so that it may follow a leading zero on keyboards that have no point.
  const digits = zeroPadIfInitiateWithDotCurrency(
    removeLeadingZero(withPoint(text.replace(/\s/g, ''))),
    2,
  ).replace('$', '')
  const amount = digits ? `$${digits}` : ''
  const point = amount.indexOf('.')
  if (point < 0) return amount
  // "1.250.00" is no amount. Shortened it would be a wrong one, so it stays for the form to refuse.
  const isPointed = /\.\d/.test(amount.slice(point + 3))
  return isPointed ? amount : amount.slice(0, point + 3)
}
