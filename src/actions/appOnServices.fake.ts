import axios from 'axios'
import { endSession } from '@/actions/account/signOut'
import { serverBad } from '@/actions/app/serverBad'
import { connectClient } from '@/core/client/clientActions'
import { initRequest } from '@/core/client/sessionToken'
import { fromAnywhere } from '@/core/moveOn'
import { restoreState } from '@/store/rootReducer'
import { rootStore } from '@/store/rootStore'
import { setAnonymousTokenInfo, setLoginStatus, setTokenInfo } from '@/store/userInfo'
import { tokenRecord } from '@/utils/answers/account'
import { addAccount } from '../../server/accounts'
import { createServer } from '../../server/createServer'
import type { Fault } from '../../server/http/faults'
import { logIn } from '../../server/http/logins'
import type { LoggedRequest } from '../../server/http/requestLog'
import type { TokenRules } from '../../server/world'
import { settings } from '../../settings'

const freshState = rootStore.getState()

// The app's long timers must not keep a finished test run waiting.
const { setTimeout: startTimer, setInterval: startClock } = global
global.setTimeout = Object.assign((...args: Parameters<typeof setTimeout>) => startTimer(...args).unref(), startTimer)
global.setInterval = ((...args: Parameters<typeof setInterval>) => startClock(...args).unref()) as typeof setInterval

/** The app without its screens, newly installed, on local services of its own. */
export async function openAppOnServices() {
  const { server, world } = createServer()
  const address = await server.listen()
  for (const [name, value] of Object.entries(settings)) {
    process.env[name] = value.startsWith('/') ? address + value : value
  }
  rootStore.dispatch(restoreState(freshState))

  /** Where the app went, step by step. */
  const visited: unknown[] = []
  // biome-ignore lint/suspicious/noExplicitAny: has all that actions use of a screen's handle
  const navigation: any = {
    navigate: (route: string, params?: object) => visited.push(params ? [route, params] : route),
    goBack: () => visited.push('back'),
    dispatch: (step: (() => void) | { payload: { name: string; params?: { screen?: string } } }) =>
      visited.push(typeof step === 'function' ? 'back' : (step.payload.params?.screen ?? step.payload.name)),
  }
  initRequest(navigation)
  connectClient({ serverBad, endSession })

  return {
    world,
    visited,
    moveOn: fromAnywhere(navigation),
    close: () => server.close(),
    /** What the services were asked, in order of arrival. */
    async requests(path = '') {
      const { data } = await axios.get<LoggedRequest[]>(`${address}/_test/requests`, { params: { path } })
      return data
    },
    fail: (fault: Fault) => axios.post(`${address}/_test/faults`, fault),
    /** Goes on as somebody who signed in before, with tokens that may have expired since. */
    comeBackAs(who: 'u-ana' | 'u-new' | 'guest', tokenRules: TokenRules = {}) {
      const isGuest = who === 'guest'
      if (isGuest) addAccount(world, { user: { id: who }, isGuest })
      world.logins.rules[who] = tokenRules
      const tokens = tokenRecord(logIn(world, who)) ?? {}
      world.logins.rules[who] = {}
      rootStore.dispatch(isGuest ? setAnonymousTokenInfo(tokens) : setTokenInfo(tokens))
      rootStore.dispatch(setLoginStatus(isGuest ? 'ANONYMOUS' : 'USERNAME_SIGN_IN'))
    },
  }
}

/** The same anew for each test of a file, with somebody who signed in before if one is named. */
export function appForEachTest(who?: 'u-ana' | 'guest') {
  const app = {} as Awaited<ReturnType<typeof openAppOnServices>>
  beforeEach(async () => {
    Object.assign(app, await openAppOnServices())
    if (who) app.comeBackAs(who)
  })
  afterEach(() => app.close())
  return app
}
