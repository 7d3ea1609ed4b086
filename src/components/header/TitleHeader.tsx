import {View} from 'react-native'
import {FlowTitle} from './FlowTitle'
import {HeaderContainerStyle} from './TitleContent'
import type {TitleHeaderWithProgressBarProps} from './TitleHeaderWithProgressBar'
import {useHeaderSteps} from './useHeaderSteps'

/** The header of a flow that doesn't show how far one has come. */
export const TitleHeader = (props: TitleHeaderWithProgressBarProps) => {
  const {onBack, onClose} = useHeaderSteps(props)
  return (
    <View style={HeaderContainerStyle}>
      <FlowTitle {...props} onBack={onBack} onClose={onClose} />
    </View>
  )
}
