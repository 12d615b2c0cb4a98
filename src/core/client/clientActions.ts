/** Steps that the client starts but that belong to higher layers. */
interface ClientActions {
  /** Tells that a service has failed. */
  serverBad: () => void
  /** Ends the session and goes on as a guest. */
  endSession: () => void
}

export const clientActions: ClientActions = { serverBad() {}, endSession() {} }

/** Called once at the app's start. */
export function connectClient(actions: ClientActions) {
  Object.assign(clientActions, actions)
}
