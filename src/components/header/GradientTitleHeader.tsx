import {StyleSheet, View} from 'react-native'
import {ProgressBar} from '@/onboarding-kit/molecules/ProgressBar'
import {FlowTitle} from './FlowTitle'
import {HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR} from './geometry'
import type {TitleHeaderWithProgressBarProps} from './TitleHeaderWithProgressBar'
import {useHeaderSteps} from './useHeaderSteps'

/** The flow header of the newer sign-up, with the older kit's coloured progress bar along its bottom. */
export const GradientTitleHeader = (props: TitleHeaderWithProgressBarProps) => {
  const {step, ...presses} = useHeaderSteps(props)
  return (
    <View style={styles.box}>
      <FlowTitle {...props} {...presses} />
      <ProgressBar config={props.progressBarConfig} step={step} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: {height: HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR, backgroundColor: 'white'},
})
