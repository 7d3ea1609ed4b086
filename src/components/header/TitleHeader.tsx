import {StyleSheet, View} from 'react-native'
import {theme} from '@/design-system/theme/theme'
import {FlowTitle} from './FlowTitle'
import {HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR} from './geometry'
import type {TitleHeaderWithProgressBarProps} from './TitleHeaderWithProgressBar'
import {useHeaderSteps} from './useHeaderSteps'

/** The header of a flow that doesn't show how far one has come. */
export const TitleHeader = (props: TitleHeaderWithProgressBarProps) => {
  const {onBack, onClose} = useHeaderSteps(props)
  return (
    <View style={styles.container}>
      <FlowTitle {...props} onBack={onBack} onClose={onClose} />
    </View>
  )
}

const styles = StyleSheet.create({
  container: {
    height: HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR,
    backgroundColor: 'white',
    borderBottomWidth: 2,
    borderBottomColor: theme.colors.headerBorderColor,
  },
})
