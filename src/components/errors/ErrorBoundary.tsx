import type { ReactNode } from 'react'
import { Component } from 'react'

interface ErrorBoundaryProps {
  onError: (error: unknown) => void
  /** Stands in the children's place; `retry` draws them anew. */
  fallback?: (retry: () => void) => ReactNode
  children?: ReactNode
}

/** Keeps what is thrown while its children are drawn from taking the whole app down. Only a class can. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  override componentDidCatch(error: unknown) {
    this.props.onError(error)
  }

  readonly retry = () => this.setState({ hasFailed: false })

  override render() {
    return this.state.hasFailed ? this.props.fallback?.(this.retry) : this.props.children
  }
}
