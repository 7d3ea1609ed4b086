/** How the question whether to cancel a money request ended. */
export enum ConfirmCancelResult {
  SUCCEEDED,
  ERRORED,
  ABORTED,
  ALREADY_COMPLETED,
  ALREADY_DECLINED,
}

const REFUSALS: Partial<Record<string, ConfirmCancelResult>> = {
  REQUEST_ALREADY_COMPLETE: ConfirmCancelResult.ALREADY_COMPLETED,
  REQUEST_DECLINED: ConfirmCancelResult.ALREADY_DECLINED,
}

export const resultOfFailure = (error: unknown) =>
  REFUSALS[(error as {type?: string} | undefined)?.type ?? ''] ?? ConfirmCancelResult.ERRORED
