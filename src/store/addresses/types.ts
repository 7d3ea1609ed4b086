export interface Address {
  addressId: string
  primaryAddress: string
  secondaryAddress?: string
  city: string
  /** Two letters. */
  provinceState: string
  postalCode: string
  /** Only of an address that was read from a document. */
  country?: string
  mailing?: boolean
  active?: boolean
  confirmedAt?: string
  createdAt?: string
  updatedAt?: string
  /** Taken from the member's profile at the bank. */
  fromVQL?: boolean
}

export type AddressesMap = Record<string, Address>
