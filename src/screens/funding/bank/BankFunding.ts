import type {VQLAccount} from '@/store/cards/fundingAccounts'

/** What the pages of adding funds from the bank gather. */
export interface BankFunding {
  vqlAccounts: VQLAccount[]
  selectedVQLAccount: VQLAccount
  /** Dollars. */
  selectedAmount: number
}
