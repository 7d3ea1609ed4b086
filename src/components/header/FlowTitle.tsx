/*
 * Hands a flow header's fields to the shared title row under that row's own names, with onBack as
 * the press of the primary element and onClose as that of the secondary one.
 */
import type {ReactNode} from 'react'
import {TitleContent} from './TitleContent'

export interface FlowTitleProps {
  headerTitle?: string
  titleLabel?: string
  useTitleTransition?: boolean
  /**
   * Both flags are required, so the row's defaults, primary shown and secondary hidden, never come
   * into play here.
   */
  showPrimaryElement: boolean
  showSecondaryElement: boolean
  secondaryElementComponent?: ReactNode
}

/** The title row as the headers of flows are given it. */
export const FlowTitle = ({
  headerTitle,
  titleLabel,
  useTitleTransition,
  showPrimaryElement,
  showSecondaryElement,
  secondaryElementComponent,
  onBack,
  onClose,
}: FlowTitleProps & {onBack: () => void; onClose: () => void}) => (
  <TitleContent
    title={headerTitle}
    titleLabel={titleLabel}
    useTitleTransition={useTitleTransition}
    showPrimaryElement={showPrimaryElement}
    primaryElementOnPress={onBack}
    showSecondaryElement={showSecondaryElement}
    secondaryElement={secondaryElementComponent}
    secondaryElementOnPress={onClose}
  />
)
