import type { SystemAlert } from './systemAlert.types'

// React Native's Alert does nothing in a browser; the kit's alert host draws what is raised here.

let draw: (alert: SystemAlert) => void = () => {}

export function systemAlert(alert: SystemAlert) {
  draw(alert)
}

export function drawAlertsWith(drawer: (alert: SystemAlert) => void) {
  draw = drawer
}
