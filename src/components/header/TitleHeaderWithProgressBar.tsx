import type {Ref} from 'react'
import {StyleSheet, View} from 'react-native'
import {theme} from '@/design-system/theme/theme'
import {FlowTitle, type FlowTitleProps} from './FlowTitle'
import {HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR} from './geometry'
import {ProgressBar} from './ProgressBar'
import {useHeaderSteps, type TitleHeaderHandle} from './useHeaderSteps'

export interface TitleHeaderWithProgressBarProps extends FlowTitleProps {
  primaryElementOnPressCallback: () => void
  secondaryElementOnPressCallback?: () => void
  progressBarConfig: {totalSteps: number}
  currentStep: number
  ref?: Ref<TitleHeaderHandle>
}

/** The header of a flow: its title, a way back and out, and how far one has come. */
export const TitleHeaderWithProgressBar = (props: TitleHeaderWithProgressBarProps) => {
  const {step, ...presses} = useHeaderSteps(props)
  return (
    <View>
      <View style={styles.container}>
        <ProgressBar config={props.progressBarConfig} step={step} />
      </View>
      <FlowTitle {...props} {...presses} />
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
