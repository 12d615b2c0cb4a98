import '@/platform/typefaces/textDefaults'
import { registerRootComponent } from 'expo'
import { endSession } from '@/actions/account/signOut'
import { serverBad } from '@/actions/app/serverBad'
import { App } from '@/app/App'
import { startUp } from '@/app/startUp'
import '@/app/testControls'
import { connectClient } from '@/core/client/clientActions'
import { setting } from '@/core/setting'
import { withCrashReports } from '@/platform/system/crash'
import { restartAfterFatalErrors } from '@/platform/system/fatalErrors'
import { appCrashed } from '@/store/saving/startWatch'

// Before the crash reports, which pass an error on to whoever listened first.
restartAfterFatalErrors('KELPA Keeps Stopping', '\n      Open app again\n      ', appCrashed)

connectClient({ serverBad, endSession })
void startUp()
registerRootComponent(withCrashReports(App, setting('CRASH_REPORT_DSN')))
