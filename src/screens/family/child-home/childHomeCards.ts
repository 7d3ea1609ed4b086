export {AllowanceCard} from './AllowanceCard'
export {CardLockInfoMessage} from './CardLockInfoMessage'
export {TaskCard} from './TaskCard'
