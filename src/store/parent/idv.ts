import {apiClient} from '../http/client'
import {getUsersLatestValidIDVData} from '../members/onboarding'
import {getUserData} from '../members/userService'
import {changeOnce, nobodyToAsk} from '../orders/changeOnce'
import {fateOf} from '../orders/fate'
import type {AppThunk} from '../types'
import type {ExtractedData} from './types'

export interface IDVVerifyRequest {
  deviceId: string
  documentType: string
  consent?: boolean
  frontImage?: string
  /** What the code on the back of a driver's licence says. */
  barcode?: string
  selfieImage?: string
}

export interface IDVVerifyResponse {
  idvId?: string
  data?: {extractedData?: ExtractedData}
}

/**
 * Has a document and a selfie checked. The store hears nothing of it. Each refusal counts, so a check whose answer was
 * lost isn't made again: the member's own record tells whether it has gone well.
 */
export const verifyIDV = (
  memberId: string,
  request: IDVVerifyRequest,
): AppThunk<Promise<IDVVerifyResponse>> => {
  const look = async () => {
    const record = getUsersLatestValidIDVData((await getUserData(memberId)).idv)
    return record && {value: record}
  }
  return changeOnce<IDVVerifyResponse>(
    // An earlier document may have been accepted.
    {name: 'identity', look, mayLook: (failure) => fateOf(failure) !== 'refused', customer: nobodyToAsk},
    async () => (await apiClient.post<IDVVerifyResponse>('/idv/verify', request)).data,
  )
}
