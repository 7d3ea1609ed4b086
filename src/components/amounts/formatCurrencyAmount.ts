/** "$0" takes no further digit, only a point. */
export const removeLeadingZero = (text: string) =>
  text.length > 2 && text.startsWith('$0') && text[2] !== '.' ? '$0' : text

export const zeroPadIfInitiateWithDotCurrency = (text: string, length: number) =>
  text.startsWith('.') ? text.padStart(length, '0') : text

/** Shapes a typed sum of money on every keystroke: "7" is "$7", "$1,555" is "$1.55". */
export const formatCurrencyAmount = (text: string) => {
  // The comma first, so that it may follow a leading zero on keyboards that have no point.
  const digits = zeroPadIfInitiateWithDotCurrency(removeLeadingZero(text.replace(/,/g, '.')), 2).replace(
    '$',
    '',
  )
  const amount = digits ? `$${digits}` : ''
  const point = amount.indexOf('.')
  return point < 0 ? amount : amount.slice(0, point + 3)
}
