import { registerRootComponent } from 'expo'
import { serverBad } from '@/actions/serverBad'
import { signOut } from '@/actions/signOut'
import { App } from '@/app/App'
import { connectClient } from '@/core/client/clientActions'

connectClient({ serverBad, signOut })

registerRootComponent(App)
