import type {ReactNode, Ref} from 'react'
import {StyleSheet, View} from 'react-native'
import {theme} from '@/design-system/theme/theme'
import {HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR} from './geometry'
import {ProgressBar} from './ProgressBar'
import {TitleContent} from './TitleContent'
import {useHeaderSteps, type TitleHeaderHandle} from './useHeaderSteps'

export interface TitleHeaderWithProgressBarProps {
  headerTitle?: string
  useTitleTransition?: boolean
  showPrimaryElement: boolean
  primaryElementOnPressCallback: () => void
  showSecondaryElement: boolean
  secondaryElementComponent?: ReactNode
  secondaryElementOnPressCallback?: () => void
  progressBarConfig: {totalSteps: number}
  currentStep: number
  ref?: Ref<TitleHeaderHandle>
}

/** The header of a flow: its title, a way back and out, and how far one has come. */
export const TitleHeaderWithProgressBar = ({
  headerTitle,
  useTitleTransition,
  showPrimaryElement,
  showSecondaryElement,
  secondaryElementComponent,
  progressBarConfig,
  ...steps
}: TitleHeaderWithProgressBarProps) => {
  const {step, onBack, onClose} = useHeaderSteps({...steps, totalSteps: progressBarConfig.totalSteps})

  return (
    <View>
      <View style={styles.container}>
        <ProgressBar config={progressBarConfig} step={step} />
      </View>
      <TitleContent
        title={headerTitle}
        useTitleTransition={useTitleTransition}
        showPrimaryElement={showPrimaryElement}
        primaryElementOnPress={onBack}
        showSecondaryElement={showSecondaryElement}
        secondaryElement={secondaryElementComponent}
        secondaryElementOnPress={onClose}
      />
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
