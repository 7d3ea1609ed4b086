/*
 * Shows the paged flow in three stories: with a header, with stages above the pages, and with a
 * drawing behind them. Each name page adds its answer to the flow's data, and the summary lists
 * what has been gathered. The header and the flow are joined both ways: the flow reports its page
 * number into the header's state, and the header's hook receives the flow's ref.
 */
import {Form, useForm} from '@/core/form/Form'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {ZuntoInput} from '../fields/ZuntoInput'
import {GradientTitleHeader} from '../header/GradientTitleHeader'
import {useFormFlowMetaData} from '../header/useFormFlowMetaData'
import {useTitleHeaderWithProgressBar} from '../header/useTitleHeaderWithProgressBar'
import {inStack} from '../storyFrames'
import {FormFlow} from './FormFlow'
import type {FormFlowStep, IFormFlowComponentProps} from './types'

type Names = Record<'First name' | 'Last name' | 'Nickname', string>
type PageProps = IFormFlowComponentProps<Names>

/**
 * Makes a page component for one name. It is called while the step list is built, not during a
 * render: a new function on each drawing would be a new component to React, which would mount the
 * page afresh and lose the typed text.
 */
const askFor = (name: keyof Names) =>
  function NamePage({goToNextPage, addToFormData}: PageProps) {
    const form = useForm({initialValues: {typed: ''}})
    const next = () => {
      // Merged into the data before the page turns, so earlier answers stay. The computed key
      // loses its exact type, hence the cast.
      addToFormData({[name]: form.getState().values.typed} as Partial<Names>)
      goToNextPage()
    }
    return (
      <Form form={form}>
        <Box p={20} gap={30}>
          <ZuntoInput name={form.name('typed')} label={name} autoFocus />
          <ZuntoButton label="Next" onPress={next} />
        </Box>
      </Form>
    )
  }

/**
 * Entries come in the order in which they were first added; a name answered again keeps its place.
 */
const Summary = ({formData}: PageProps) => (
  <Box p={20}>
    {Object.entries(formData).map(([name, typed]) => (
      <Text key={name} variant="body1-book">
        {name}: {typed}
      </Text>
    ))}
  </Box>
)

const plainSteps: FormFlowStep[] = [
  {component: askFor('First name'), stepName: 'First name'},
  {component: askFor('Last name'), stepName: 'Last name'},
  {component: askFor('Nickname'), stepName: 'Nickname', headerTitle: 'Almost there'},
  {component: Summary, stepName: 'Summary', showPrimaryElement: true},
]

/**
 * All steps name the same drawing, so it stays mounted while the pages turn.
 */
const scenicSteps = plainSteps.map((step) => ({...step, backgroundImage: 'FormFlowDefault' as const}))

/**
 * Lists the three name pages; the summary has no stage of its own.
 */
const progressStepper = {
  steps: plainSteps.slice(0, 3).map(({stepName}) => ({key: stepName, label: stepName})),
  selectedKey: plainSteps[0].stepName,
}
/**
 * The keys must match those of the stepper. The summary has to hide it explicitly, since a step
 * without a key would otherwise inherit the stage before it, here Nickname.
 */
const countedSteps = plainSteps.map((step, index) =>
  index < 3 ? {...step, progressKey: step.stepName} : {...step, showProgressStepper: false},
)

interface FlowOptions {
  Header?: typeof GradientTitleHeader
  stepper?: typeof progressStepper
}

const flowOf = (steps: FormFlowStep[], {Header, stepper}: FlowOptions = {}) =>
  function Flow() {
    const {ref, state, setState} = useFormFlowMetaData({defaultState: {headerTitle: 'Your names'}})
    useTitleHeaderWithProgressBar({
      componentData: steps,
      formFlowMetaData: {...ref, ...state, totalSteps: steps.length},
      Header,
    })
    return (
      <FormFlow<Names>
        ref={ref.formFlowRef}
        componentData={steps}
        progressStepper={stepper}
        setPageNumber={setState.setPageNumber}
        renderSwipePage={({ItemComponent, ...page}) => <ItemComponent {...page} />}
      />
    )
  }

export const formFlowStories: StoryGroup = {
  kind: 'FormFlow',
  stories: [
    story('with header', inStack(flowOf(plainSteps))),
    story('with steps', inStack(flowOf(countedSteps, {stepper: progressStepper}))),
    story('with background', inStack(flowOf(scenicSteps, {Header: GradientTitleHeader}))),
  ],
}
