// Every printable ASCII sign but the backslash, and one curly quotation mark that keyboards put in for a plain one.
const SPECIAL = '!-/:-@\\[\\]-`{-~\u201C'

const matches = (pattern: RegExp) => (password?: string) => password !== undefined && pattern.test(password)

export const minimumStringLengthValidator = (password?: string) => (password?.length ?? 0) >= 8
export const capitalLetterInStringValidator = matches(/[A-Z]/)
export const numberInStringValidator = matches(/[0-9]/)
export const specialCharacterInStringValidator = matches(new RegExp(`[${SPECIAL}]`))

export const passwordValidations = [
  {key: 'minChar', label: 'minimum 8 characters', validator: minimumStringLengthValidator},
  {key: 'capChar', label: '1 capital letter', validator: capitalLetterInStringValidator},
  {key: 'numberChar', label: '1 number', validator: numberInStringValidator},
  {key: 'specialChar', label: '1 special character', validator: specialCharacterInStringValidator},
] as const

/** All four rules as one pattern, for form schemas. */
export const passwordValidationRegex = new RegExp(`^(?=.*[A-Z])(?=.*[0-9])(?=.*[${SPECIAL}]).{8,}$`)
