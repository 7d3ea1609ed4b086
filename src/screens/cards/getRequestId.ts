/** All that is asked about a child's physical cards goes under one id. */
export const getRequestId = (memberId: string) => `${memberId}-physical-card-request`
