import type {ComponentType, ReactNode} from 'react'
import {useHeldSwipe} from '@/routing/screen'
import {useIsHeld} from '@/routing/StayingScreen'
import {useBackButton} from '@/routing/useBackButton'
import {headerElements} from '../header/headerElements'
import type {TitleHeaderWithProgressBarProps} from '../header/TitleHeaderWithProgressBar'
import {useFormFlowMetaData} from '../header/useFormFlowMetaData'
import {useTitleHeaderWithProgressBar} from '../header/useTitleHeaderWithProgressBar'
import {FormFlow, type FormFlowProps} from './FormFlow'
import {isPageMoving} from '@/routing/pageMoves'
import type {FormData, FormFlowStep, IFormFlowComponentProps} from './types'

/** What every page of a flow is given: the flow's data, its moves, and what it shares with all pages. */
export type StepProps<Data extends object = FormData, Shared extends object = object> = Shared &
  Omit<IFormFlowComponentProps<Data>, 'ItemComponent'> & {
    setHeaderTitle: (title: string) => void
    /** Takes the place of the header's close element; nothing gives that back. */
    setSecondaryHeaderElement: (element?: ReactNode) => void
    goToLastProgressStep: () => void
  }

export type Step<Data extends object = FormData, Shared extends object = object> = Omit<
  FormFlowStep,
  'component'
> & {component: ComponentType<StepProps<Data, Shared>>}

interface StepFlowProps<Data extends object, Shared extends object> extends Pick<
  FormFlowProps<Data>,
  'progressStepper'
> {
  title: string
  /** The title as a screen reader says it, where it tells more. */
  titleLabel?: string
  steps: readonly Step<Data, Shared>[]
  /** Given to every page. */
  shared?: Shared
  /** `TitleHeader` draws no progress, `GradientTitleHeader` that of the newer sign-up. */
  Header?: ComponentType<TitleHeaderWithProgressBarProps>
  /** How many steps the progress counts, where that isn't the number of pages. */
  totalSteps?: number
  /** Takes the place of simply leaving. */
  onClose?: () => void
  /** The phone's back button leaves the screen from any page. */
  leavesByBackButton?: boolean
  /** Told each new page number. */
  onPage?: (pageNumber: number) => void
}

/** A task of several pages, with its header, its progress and its ways back and out. */
export const StepFlow = <Data extends object, Shared extends object = object>({
  title,
  titleLabel,
  steps,
  shared,
  Header,
  totalSteps = steps.length,
  onClose,
  leavesByBackButton = false,
  onPage,
  progressStepper,
}: StepFlowProps<Data, Shared>) => {
  const {ref, state, setState} = useFormFlowMetaData({defaultState: {headerTitle: title}})
  const step = steps[state.pageNumber]
  const isHeld = useIsHeld()
  const componentData = isHeld
    ? steps.map((step) => ({...step, showPrimaryElement: false, showSecondaryElement: false}))
    : steps

  const {goToLastProgressStep} = useTitleHeaderWithProgressBar({
    componentData,
    formFlowMetaData: {...ref, ...state, totalSteps, secondaryElementOnPressCallback: onClose},
    titleLabel,
    dependencyList: [isHeld, step.headerTitle, step.showPrimaryElement, step.showSecondaryElement],
    Header,
  })

  const {showPrimaryElement} = headerElements({step, ...state, totalSteps})
  // A swipe would leave the whole flow, which the header's back element does on the first page only.
  useHeldSwipe(state.pageNumber > 0 || !showPrimaryElement)

  // It does what the header's back element does.
  useBackButton(() => {
    if (isPageMoving()) return true
    if (leavesByBackButton || state.pageNumber === 0 || !showPrimaryElement) return false
    ref.formFlowRef.current?.goToPreviousPage()
    return true
  })

  return (
    <FormFlow<Data>
      ref={ref.formFlowRef}
      componentData={steps}
      setPageNumber={(pageNumber) => {
        setState.setPageNumber(pageNumber)
        onPage?.(pageNumber)
      }}
      progressStepper={progressStepper}
      renderSwipePage={({ItemComponent, ...page}) => (
        <ItemComponent
          {...page}
          {...shared}
          setHeaderTitle={setState.setHeaderTitle}
          setSecondaryHeaderElement={setState.setSecondaryHeaderElement}
          goToLastProgressStep={goToLastProgressStep}
        />
      )}
    />
  )
}
