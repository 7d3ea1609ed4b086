import {View} from 'react-native'
import type {StackHeaderProps} from '@react-navigation/stack'
import {metrics} from '@/design-system/theme/metrics'

/** The band alone, until its rows are there. */
export const Header = (_props: StackHeaderProps) => <View style={{height: 88 + metrics.statusBarHeight}} />
