export function stripNonNumbers(text: string): string
export function stripNonNumbers(text: string | undefined): string | undefined
export function stripNonNumbers(text?: string) {
  return text?.replace(/[^0-9]/g, '')
}

/** A Canadian number's digits, also when it was pasted with the country's code. */
export const phoneDigits = (text = '') => stripNonNumbers(text).replace(/^1(?=\d{10}$)/, '')

/** A Canadian number as it grows while it is typed: "(416", "(416) 555", "(416) 555-0123". */
export const formatPhoneNumber = (text?: string) => {
  if (!text) return text
  const digits = phoneDigits(text)
  const [area, exchange, line] = [digits.slice(0, 3), digits.slice(3, 6), digits.slice(6, 10)]
  if (line) return `(${area}) ${exchange}-${line}`
  if (exchange) return `(${area}) ${exchange}`
  if (area.length === 3) return `(${area})`
  return area ? `(${area}` : undefined
}
