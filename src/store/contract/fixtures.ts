/*
 * Holds sample input for the contract tests: a bank account to load money from and a task to
 * create.
 */
import type {VQLAccount} from '../cards/fundingAccounts'
import type {TaskTemplateBody} from '../earn/types'

/** One that the sandbox's bank knows. */
export const account: VQLAccount = {
  acctType: 'DDA',
  maskedAccountId: '****4821',
  acctBalance: '1834.27',
  acctAvailableBalance: '2334.27',
  acctCur: 'CAD',
}

/**
 * It happens once, so its rules are empty.
 */
export const task: TaskTemplateBody = {
  name: 'Walk Biscuit',
  details: '',
  category: 'PET_CARE',
  repeatSchedule: 'ONCE',
  momentRecurOptions: {start: '2026-03-01', rules: []},
  payoutAmount: '$2.50',
}
