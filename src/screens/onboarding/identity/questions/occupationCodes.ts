/** Codes that say too little without a job title. */
const PartialKycOccupationCodesEnum = {
  ATTACHÈ: '030',
  OWNER_OF_A_BUSINESS: '054',
  OTHER_SPECIFY: '099',
} as const

export const {OTHER_SPECIFY} = PartialKycOccupationCodesEnum

export const isSpecifyForOccupationCode = (code: string) =>
  Object.values<string>(PartialKycOccupationCodesEnum).includes(code)
