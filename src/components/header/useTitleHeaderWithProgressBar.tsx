import {useNavigation} from '@react-navigation/native'
import {useLayoutEffect, useRef, type ComponentType, type RefObject} from 'react'
import type {FormFlowHandle, FormFlowStep} from '../form-flow/types'
import {headerElements} from './headerElements'
import {TitleHeaderWithProgressBar, type TitleHeaderWithProgressBarProps} from './TitleHeaderWithProgressBar'
import type {FormFlowMetaData} from './useFormFlowMetaData'
import type {TitleHeaderHandle} from './useHeaderSteps'

interface TitleHeaderInput {
  componentData: readonly FormFlowStep[]
  formFlowMetaData: FormFlowMetaData['state'] & {
    formFlowRef: RefObject<FormFlowHandle | null>
    totalSteps: number
    secondaryElementOnPressCallback?: () => void
  }
  /** The flow's title as a screen reader says it, where it tells more. */
  titleLabel?: string
  /** Further values whose change redraws the header. */
  dependencyList?: readonly unknown[]
  /** Another header that is given the same. */
  Header?: ComponentType<TitleHeaderWithProgressBarProps>
}

/** Gives the screen a flow's header and keeps it in step with the page. */
export const useTitleHeaderWithProgressBar = ({
  componentData,
  formFlowMetaData,
  titleLabel,
  dependencyList = [],
  Header = TitleHeaderWithProgressBar,
}: TitleHeaderInput) => {
  const {formFlowRef, totalSteps, secondaryElementOnPressCallback} = formFlowMetaData
  const {headerTitle, secondaryHeaderElement, pageNumber, showHeaderNav} = formFlowMetaData
  const {setOptions} = useNavigation()
  const header = useRef<TitleHeaderHandle>(null)
  const close = useRef(secondaryElementOnPressCallback)
  const hasClose = secondaryElementOnPressCallback !== undefined

  // The header is drawn anew only with its page, and still has to act on the present state.
  useLayoutEffect(() => {
    close.current = secondaryElementOnPressCallback
  }, [secondaryElementOnPressCallback])

  const own = [
    headerTitle,
    totalSteps,
    secondaryHeaderElement,
    pageNumber,
    showHeaderNav,
    hasClose,
    titleLabel,
  ]
  const watched = [...own, ...dependencyList]
  useLayoutEffect(() => {
    const step = componentData[pageNumber]
    const elements = headerElements({step, pageNumber, totalSteps, showHeaderNav})
    const draw = () => (
      <Header
        ref={header}
        {...elements}
        headerTitle={step.headerTitle?.trim() ? step.headerTitle : headerTitle}
        titleLabel={titleLabel}
        secondaryElementComponent={secondaryHeaderElement}
        primaryElementOnPressCallback={() => formFlowRef.current?.goToPreviousPage()}
        secondaryElementOnPressCallback={hasClose ? () => close.current?.() : undefined}
        progressBarConfig={{totalSteps}}
        currentStep={pageNumber + 1}
      />
    )
    setOptions({header: draw, headerShown: true} as object)
    // The step list is often rebuilt with equal contents; these values are the ones that change the header.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, watched)

  return {goToLastProgressStep: () => header.current?.goToLastStep()}
}
