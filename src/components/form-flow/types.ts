import type {ComponentType, ReactNode} from 'react'
import type {SvgName} from '@/design-system/components/Svg'

export type FormData = Record<string, unknown>

/** One step of a multi-step form. Fields not named here go to the scroll view of the pages while the step is current. */
export interface FormFlowStep {
  // A flow's pages take the host's fields and more that the flow itself hands on.
  component: ComponentType<any>
  stepName: string
  headerTitle?: string
  showPrimaryElement?: boolean
  showSecondaryElement?: boolean
  progressKey?: string
  showProgressStepper?: boolean
  scrollDisabled?: boolean
  /** Drawing laid behind the pages from this step on. */
  backgroundImage?: SvgName
  extraScrollHeight?: number
}

export interface FormFlowHandle {
  goToNextPage: () => void
  goToPreviousPage: () => void
}

export interface IFormFlowComponentProps<Data extends object = FormData> extends FormFlowHandle {
  ItemComponent: FormFlowStep['component']
  index: number
  pageNumber: number
  isPageShowing: boolean
  isPageLast: boolean
  formData: Data
  /** What the flow's data lacks is refused: nobody would send it. */
  addToFormData: <Part extends Partial<Data>>(
    values: Part & Record<Exclude<keyof Part, keyof Data>, never>,
  ) => void
}

export type RenderSwipePage<Data extends object = FormData> = (
  page: IFormFlowComponentProps<Data>,
) => ReactNode
