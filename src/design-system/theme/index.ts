export {colors} from './colors'
export {commonStyles} from './commonStyles'
export {metrics} from './metrics'
export {fonts} from './typography'
