/*
 * Sets a labelled button under a thin line and hands the other button props on as they come.
 */
import {View} from 'react-native'
import {useTheme} from '../theme/ThemeProvider'
import {ButtonWithLabel, type ButtonWithLabelProps} from '../widgets/ButtonWithLabel'

/**
 * `children` is left out because the label takes its place.
 */
interface BottomButtonProps extends Omit<ButtonWithLabelProps, 'children'> {
  label: string
}

/** Stays at the foot of its page. */
export const BottomButton = ({label, ...button}: BottomButtonProps) => (
  <View style={{flexDirection: 'row', borderTopWidth: 0.5, borderTopColor: useTheme().colors.brandSecondary}}>
    <ButtonWithLabel {...button}>{label}</ButtonWithLabel>
  </View>
)
