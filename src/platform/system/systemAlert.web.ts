import { SystemEvent } from './SystemEvent'
import type { SystemAlert } from './systemAlert.types'

// React Native's Alert does nothing in a browser; the kit's alert host draws what is raised here.

const alerts = new SystemEvent<SystemAlert>()

export const systemAlert = (alert: SystemAlert) => alerts.raise(alert)

export const drawAlertsWith = (drawer: (alert: SystemAlert) => void) => alerts.listen(drawer)
