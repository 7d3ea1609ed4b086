export {Checkbox} from './Checkbox'
export {DropListPicker} from './DropListPicker'
export {RadioButton, type Option} from './RadioButton'
export {Switch} from './Switch'
