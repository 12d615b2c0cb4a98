import { Component, type ReactNode } from 'react'
import { reportMistake } from '@/platform/system/crash'
import { screenBroke } from '@/store/saving/startWatch'

interface GuardProps {
  children: ReactNode
  /** What stands in the children's place after an error; `tryAgain` draws them afresh. */
  instead: (tryAgain: () => void) => ReactNode
}

/** Keeps an error while drawing to the place where it happened. */
export class Guard extends Component<GuardProps> {
  state = { hasFailed: false }
  isTriedAgain = false

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    reportMistake(error)
    screenBroke(this.isTriedAgain)
  }

  tryAgain = () => {
    this.isTriedAgain = true
    this.setState({ hasFailed: false })
  }

  render() {
    return this.state.hasFailed ? this.props.instead(this.tryAgain) : this.props.children
  }
}
