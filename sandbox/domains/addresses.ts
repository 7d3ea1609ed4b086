/** As it is sent, but for its owner. */
export interface Address {
  addressId: string
  memberId: string
  primaryAddress: string
  secondaryAddress?: string
  city: string
  provinceState: string
  postalCode: string
  mailing: boolean
  active: boolean
  fromVQL: boolean
  confirmedAt?: string
  createdAt: string
  updatedAt: string
}
