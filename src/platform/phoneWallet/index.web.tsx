export {DrawnButton as PaymentAddPassButton} from './DrawnButton'
export {noWallet as phoneWallet} from './noWallet'
