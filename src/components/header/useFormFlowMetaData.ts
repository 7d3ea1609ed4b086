/*
 * Holds the state that a flow's header is drawn from, together with the ref through which the
 * header turns the flow's pages. The result keeps ref, values and setters in separate groups.
 */
import {useRef, useState, type ReactNode} from 'react'
import type {FormFlowHandle} from '../form-flow/types'

interface DefaultState {
  headerTitle: string
  secondaryHeaderElement?: ReactNode
  pageNumber?: number
}

/** What a flow's pages, its host and its header share. */
export const useFormFlowMetaData = ({defaultState}: {defaultState: DefaultState}) => {
  // Null until a flow attaches its handle, so callers have to allow for that.
  const formFlowRef = useRef<FormFlowHandle>(null)
  // The defaults count on the first render only; later changes go through the setters.
  const [headerTitle, setHeaderTitle] = useState(defaultState.headerTitle)
  const [secondaryHeaderElement, setSecondaryHeaderElement] = useState(defaultState.secondaryHeaderElement)
  const [showHeaderNav, setShowHeaderNav] = useState(true)
  const [pageNumber, setPageNumber] = useState(defaultState.pageNumber ?? 0)

  return {
    ref: {formFlowRef},
    state: {headerTitle, secondaryHeaderElement, showHeaderNav, pageNumber},
    setState: {setHeaderTitle, setSecondaryHeaderElement, setShowHeaderNav, setPageNumber},
  }
}

export type FormFlowMetaData = ReturnType<typeof useFormFlowMetaData>
