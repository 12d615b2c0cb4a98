import { systemAlert } from './systemAlert'

/** Needs TikTok's login kit and an app registered with it; its answer is raised as "onTTResp". */
export function callTTAuthorizedLogin() {
  systemAlert({
    title: 'TikTok is not available yet',
    message: 'KELPA can’t connect TikTok accounts so far.',
    buttons: [{ text: 'OK' }],
  })
}
