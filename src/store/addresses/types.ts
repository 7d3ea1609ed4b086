export interface Address {
  addressId: string
  primaryAddress: string
  secondaryAddress?: string
  city: string
  /** Two letters. */
  provinceState: string
  postalCode: string
  mailing?: boolean
  active?: boolean
  confirmedAt?: string
  createdAt?: string
  updatedAt?: string
  /** Taken from the member's profile at the bank. */
  fromVQL?: boolean
}

export type AddressesMap = Record<string, Address>
