import {Component, type PropsWithChildren} from 'react'
import {captureException} from '@/core/tracking/breadcrumbs'
import {BrokenScreen} from './BrokenScreen'

interface State {
  isBroken: boolean
}

/** Keeps the rest of the application alive when a screen breaks, and gives that screen a way on. */
export class ScreenBoundary extends Component<PropsWithChildren, State> {
  override state: State = {isBroken: false}

  static getDerivedStateFromError = (): State => ({isBroken: true})

  override componentDidCatch(error: unknown) {
    captureException(error)
  }

  override render() {
    if (!this.state.isBroken) return this.props.children
    return <BrokenScreen onRetry={() => this.setState({isBroken: false})} />
  }
}
