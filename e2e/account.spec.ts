/*
 * Plays through signing up, signing in, changing and deleting accounts in a browser, against
 * services whose answers the tests can delay, drop or replace. A test gets `app` to open the app
 * and its screens, `page` to act as the user, and `world` to plant faults and to read requests,
 * mails and records. A fault has to be planted before the step that sends the request. Several
 * tests check the services' records or the phone's storage as well as the screen, because a
 * right-looking screen doesn't prove what was sent or kept.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './journey'

/**
 * Without `exact`, 'Password' would match 'Confirm Password' too, and Playwright refuses to act on
 * two matches.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })
/**
 * Exact names also respect case, which keeps 'Sign in' apart from 'Already have an account? Sign
 * In.'. For a pattern `exact` has no effect, so patterns bring their own ^ and $.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })
/**
 * The inner function runs in the browser and can't see this scope, so the link is handed over as
 * an argument.
 */
const openLink = (page: Page, link = '') => page.evaluate(link => window.kelpaTest.link(link), link)

/**
 * Expects the sign-in screen to be open. It returns right after the last Enter without waiting for
 * an answer, so that callers can look at slow, lost or refused logins; each of them waits for the
 * result it needs.
 */
async function signIn(page: Page, email: string, password = 'abcd1234') {
  await field(page, 'Email').fill(email)
  await field(page, 'Email').press('Enter')
  // Enter in the first field has to move the focus on, as the next key on a phone's keyboard does.
  await expect(field(page, 'Password')).toBeFocused()
  await field(page, 'Password').fill(password)
  await field(page, 'Password').press('Enter')
}

async function logOut(page: Page) {
  await button(page, 'My account').tap()
  await button(page, 'Log out').tap()
  // The search stays inside the dialog because the button that opened it has the same name.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Log out' }).tap()
  await expect(button(page, 'Log in to check my bio')).toBeVisible()
}

/** Everything that the app keeps on the phone. */
const stored = (page: Page) =>
  page.evaluate(async () => {
    await window.kelpaTest.saved()
    // IndexedDB answers by events; this turns a request into a promise so that the steps can be
    // awaited in order.
    const done = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>(resolve => (request.onsuccess = () => resolve(request.result)))
    const database = await done(indexedDB.open('kelpa'))
    // `String` joins the values with commas into one text, which the tests search with patterns.
    return String(await done(database.transaction('values').objectStore('values').getAll()))
  })

test('a visitor becomes a creator, forgets the password and gets a new one', async ({ app, page, world }) => {
  const email = 'mia@example.com'
  await app.open()
  await button(page, 'Sign in').tap()
  await app.checkScreen()
  await button(page, 'Don’t have an account? Sign up.').tap()
  await field(page, 'Email').fill(email)
  await app.checkScreen()
  await button(page, 'Already have an account? Sign In.').tap()
  await button(page, 'Close').tap()
  await button(page, 'Continue').tap()

  await field(page, 'Digit 1 of 6').tap()
  // If the letter is ignored, 1235 stands there, Backspace leaves 123, and 457 makes it 123457:
  // six digits, but the wrong code.
  await page.keyboard.type('12a35', { delay: 50 })
  await page.keyboard.press('Backspace')
  await page.keyboard.type('457', { delay: 50 })
  await expect(button(page, /^Resend\(00:\d\d\)$/)).toBeDisabled()
  // The first answer gets lost. Polling until that request is counted makes sure that the second
  // tap is a new attempt, and that one must bring the real answer.
  await world.fault({ path: '/auth/verify-code', drop: true })
  await button(page, 'Verify').tap()
  await expect.poll(() => world.requests('/auth/verify-code')).toHaveLength(1)
  await button(page, 'Verify').tap()
  await expect(page.getByText('Invalid code')).toBeVisible()
  await field(page, 'Digit 1 of 6').tap()
  // These are the Arabic-Indic digits for 123456. Typing starts in the first box again and has to
  // replace the wrong code, and the digits must count like Latin ones.
  await page.keyboard.type('١٢٣٤٥٦', { delay: 50 })
  await button(page, 'Verify').tap()
  await expect(field(page, 'Username')).toBeVisible()
  // Nothing is typed after going back, so the second Verify must lead on with what the screen
  // still holds.
  await button(page, 'Back').tap()
  await button(page, 'Verify').tap()

  await field(page, 'Username').fill('mia-shops')
  await field(page, 'Password').fill('first123')
  await field(page, 'Confirm Password').fill('first123')
  await app.checkScreen()
  await button(page, 'Create').tap()
  await expect(button(page, 'Create my BIO')).toBeVisible()
  await logOut(page)

  await button(page, 'Sign in').tap()
  // This password becomes valid only further down. For now it must be refused, and the field
  // emptied for another try.
  await signIn(page, email, 'second123')
  await expect(page.getByText('Invalid email or password.')).toBeVisible()
  await expect(field(page, 'Password')).toHaveValue('')
  await button(page, 'Forgot password?').tap()
  await field(page, 'Email').fill(email)
  await button(page, 'Send Email').tap()
  await expect(page.getByText('RESET PASSWORD LINK SENT')).toBeVisible()
  // `at(-1)` takes the last mail in the list, so an earlier one to the same address does no harm.
  await openLink(page, (await world.mailsTo(email)).at(-1)?.appLink)
  await field(page, 'Password').fill('second123')
  await field(page, 'Confirm Password').fill('second123')
  await button(page, 'Reset').tap()
  await button(page, 'Sign in').tap()
  await expect(button(page, 'Create my BIO')).toBeVisible()
  await logOut(page)
  // Logging out and in again proves that the service took the new password, not just that the
  // reset screen closed.
  await button(page, 'Sign in').tap()
  await signIn(page, email, 'second123')
  await expect(button(page, 'Create my BIO')).toBeVisible()

  // Neither password may appear as typed in a path, a query, a body or the phone's storage.
  // Reading both at the end covers sign-up, the refused login, the reset and the later logins.
  const sent = (await world.requests()).map(({ body, query, path }) => JSON.stringify([body, query, path]))
  expect(`${sent}${await stored(page)}`).not.toMatch(/(first|second)123/)
})

test('a name counts as free only while it stands in the field', async ({ app, page, world }) => {
  await app.open()
  await app.openScreen('CreatAccount')
  await field(page, 'Password').fill('first123')
  await field(page, 'Confirm Password').fill('first123')

  // The answer for `free-name` takes 1.5 seconds, so the one for `ana01`, typed after it, arrives
  // first. The late "free" must not be taken for the name that now stands in the field.
  await world.fault({ path: '/kelpa/v2/userinfo', delayMs: 1500 })
  await field(page, 'Username').fill('free-name')
  await expect.poll(() => world.requests('/kelpa/v2/userinfo')).toHaveLength(1)
  await field(page, 'Username').fill('ana01')
  await expect(page.getByText('The user name has been registered.')).toBeVisible()
  // Index 0 is the slow request. Once it has its status the late answer is out, and only then does
  // looking at the message a second time prove something.
  await expect.poll(async () => (await world.requests('/kelpa/v2/userinfo'))[0]?.status).toBe(200)
  await expect(page.getByText('The user name has been registered.')).toBeVisible()
  await expect(button(page, 'Create')).toBeDisabled()

  // One lost answer and one refusal for too many requests lie in wait. The name is typed once and
  // nothing is tapped, yet the button has to come on.
  for (const fault of [{ drop: true }, { status: 429 }]) await world.fault({ path: '/kelpa/v2/userinfo', ...fault })
  await field(page, 'Username').fill('free-name')
  await expect(button(page, 'Create')).toBeEnabled()
  // The confirmation is still `first123`, so a longer password must switch the button off again.
  await field(page, 'Password').fill('first1234')
  await expect(button(page, 'Create')).toBeDisabled()
  await expect(page.getByText("Passwords don't match.")).toBeVisible()
})

// Makes one test for each row. A used sign-up link leads to the screen for signing in, as the
// address has its account by then. A used reset link is treated like an expired one and offers a
// new mail.
for (const [kind, state, title, next, sent] of [
  ['register', 'expired', 'LINK EXPIRED', 'Resend', 'VERIFICATION LINK SENT'],
  ['register', 'used', 'LINK HAS ALREADY BEEN USED', 'OK', 'WELCOME TO KELPA!'],
  ['resetPassword', 'expired', 'LINK EXPIRED', 'Resend', 'RESET PASSWORD LINK SENT'],
  ['resetPassword', 'used', 'LINK EXPIRED', 'Resend', 'RESET PASSWORD LINK SENT'],
] as const) {
  test(`a ${kind} link that is ${state} says so and leads on`, async ({ app, page, world }) => {
    await app.open()
    await openLink(page, (await world.mailLink({ kind, state, email: 'new@example.com' })).appLink)
    await expect(page.getByText(title)).toBeVisible()
    await app.checkScreen()
    await button(page, next).tap()
    await expect(page.getByText(sent)).toBeVisible()
  })
}

test('a known address leads to signing in; developers mark their requests', async ({ app, page, world }) => {
  await app.open()
  await openLink(page, 'https://app.test/open?source=email&routerName=SignUp')
  const question = page.getByText('Already have an account?')
  await question.tap({ trial: true }) // the screen still slides in
  const { y = 0 } = (await question.boundingBox()) ?? {}
  // Ten taps on a bare spot 80 pixels below the question bring up the switch for test users. Taps
  // by coordinates don't wait for anything, which is why the position is measured after the trial
  // tap.
  for (let tap = 0; tap < 10; tap++) await page.touchscreen.tap(200, y + 80)
  await page.getByRole('switch', { name: 'Switch to test user' }).tap()
  await expect(page.getByRole('switch')).toBeChecked()
  await button(page, 'Close').tap()

  await field(page, 'Email').fill('ana@example.com')
  await button(page, 'Continue').tap()
  await expect(page.getByText('You prevlously signed up for KELPA.')).toBeVisible()
  // The request for a code must carry the mark although the switch was set on this same screen
  // just before.
  const [request] = await world.requests('/auth/send-code')
  expect(request?.headers).toMatchObject({ 'x-qv-account-type': 'TestAccountType' })
  await button(page, 'Sign in').tap()
  // Closing must end on Home and not on the sign-up screen that led here.
  await button(page, 'Close').tap()
  await expect(button(page, 'Log in to check my bio')).toBeVisible()
})

test('whoever came with Apple chooses a name and has no password to change', async ({ app, page }) => {
  await app.signIn('apple-new@example.com')
  await openLink(page, 'https://app.test/open?source=email&routerName=AppleLog')
  await field(page, 'Username').fill('apple-nina')
  await button(page, 'Continue').tap()
  await button(page, 'My account').tap()
  // The name must be visible first: `toBeHidden` also passes while a screen is still empty, and
  // would prove nothing then.
  await expect(page.getByText(/apple-nina$/)).toBeVisible()
  await expect(button(page, 'Change your password')).toBeHidden()
})

test('whoever came with Apple and left without a name gives her page an address before she shares it', async ({
  app,
  page,
}) => {
  await app.signIn('apple-new@example.com')
  await page.getByRole('tab', { name: 'BIO' }).tap()
  await button(page, 'Centred style').tap()
  await button(page, 'PUBLISH').tap()
  await button(page, 'Sure').tap()
  // Publishing has to ask for the address, because this account skipped the step that would have
  // set one.
  await field(page, 'My Bio URL').fill('apple-nina')
  await button(page, 'Save').tap()
  await expect(page.getByText(/\/apple-nina$/)).toBeVisible()
  await button(page, 'Share my BIO').tap()
  await expect(page.getByRole('heading', { name: 'Share my BIO' })).toBeVisible()
})

test('a guest who asks for her saved products gets them after signing in', async ({ app, page }) => {
  await app.open()
  await page.getByRole('tab', { name: 'Products' }).tap()
  await button(page, 'My saved').tap()
  // The detour to the password screen and back must not make the app forget where the guest wanted
  // to go.
  await button(page, 'Forgot password?').tap()
  await button(page, 'Back').tap()
  await signIn(page, 'ana@example.com')
  await expect(page.getByText(/^SAVED \|/)).toBeVisible()
})

test('whoever leaves a screen that waits for an answer is not held up on the next one', async ({
  app,
  page,
  world,
}) => {
  await app.open()
  await button(page, 'Sign in').tap()
  // Both ways out are tried, the button on the screen and the browser's own Back. Each has to end
  // on the sign-in screen, where the next round and the final login begin.
  for (const leave of [() => button(page, 'Back').tap(), () => page.goBack()]) {
    await button(page, 'Don’t have an account? Sign up.').tap()
    await field(page, 'Email').fill('mia@example.com')
    // This request gets no answer, so the loading sign would stay if it belonged to the app and
    // not to the screen that asked.
    await world.fault({ path: '/auth/send-code', hang: true })
    await button(page, 'Continue').tap()
    await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible()
    await page.waitForTimeout(400) // nobody gives up sooner
    await leave()
  }
  await signIn(page, 'ana@example.com')
  await expect(page.getByText("Anna's shop👋")).toBeVisible()
})

test('a login whose answers are slow or lost still ends with the account on Home', async ({ app, page, world }) => {
  await app.open()
  await button(page, 'Sign in').tap()
  // The first answer comes after a second and is a 404. The app has to keep its loading sign up,
  // ask again by itself and then show Home, which makes two requests in the end.
  await world.fault({ path: '/kelpa/v2/who', delayMs: 1000, status: 404 })
  await signIn(page, 'ana@example.com')
  await expect.poll(() => world.requests('/kelpa/v2/who')).toHaveLength(1)
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible()
  await expect(page.getByText("Anna's shop👋")).toBeVisible()
  await expect.poll(() => world.requests('/kelpa/v2/who')).toHaveLength(2)
})

test('a login that answers late leaves the creator where she is by then', async ({ app, page, world }) => {
  await app.open()
  await expect.poll(() => world.requests('/auth/login')).toHaveLength(1) // the guest's
  await button(page, 'Sign in').tap()
  // Planted only after the guest's own login has been counted; otherwise that one would use up the
  // delay.
  await world.fault({ path: '/auth/login', delayMs: 3000 })
  await signIn(page, 'ana@example.com')
  await app.openScreen('BootcampList')
  await app.openScreen('Terms')

  // Neither open screen shows whose account it is, so the test asks the app's store.
  const account = () => page.evaluate(() => window.kelpaTest.store.getState().userInfo.userInfoData.data?.id)
  await expect.poll(account).toBe('u-ana')
  // Two steps back go from the terms to the bootcamp and then to Home. The sign-in screen must no
  // longer lie between them, and the late login must not have moved her.
  await button(page, 'Back').tap()
  await expect(page.getByRole('heading', { name: 'KELPA Bootcamp' })).toBeVisible()
  await button(page, 'Back').tap()
  await expect(page.getByText("Anna's shop👋")).toBeVisible()
})

test('whoever signs in next finds nothing of the creator before', async ({ app, page, world }) => {
  await app.signIn('ana@example.com')
  await expect(page.getByText("Anna's shop👋")).toBeVisible()
  // With these answers held back, nothing new would cover old figures, so whatever the app failed
  // to clear would stay in sight.
  await world.fault({ path: '/kelpa/v1/creator/center', hang: true, times: 9 })
  await logOut(page)
  await expect(button(page, 'Lesson 1')).toBeVisible() // those are everybody's
  // An old name or amount might flash up between two checks. The observer looks at each change of
  // the page and leaves a lasting mark. It starts after the log-out, when the old content is
  // rightly gone.
  await page.evaluate(() => {
    const look = () => {
      if (/Anna|640\.50/.test(document.body.textContent)) document.documentElement.dataset.leak = 'yes'
    }
    new MutationObserver(look).observe(document.body, { subtree: true, childList: true, characterData: true })
  })
  await button(page, 'Sign in').tap()
  await signIn(page, 'new@example.com')
  await expect(button(page, 'Create my BIO')).toBeVisible()
  await button(page, 'My account').tap()
  await expect(page.getByText('new@example.com')).toBeVisible()
  await expect(page.locator('[data-leak]')).toHaveCount(0)
})

test('a log-out and the next login reach the other tabs, which bring nobody back', async ({ app, page, context }) => {
  await app.signIn('ana@example.com')
  // Pages of one context share their storage, so the second tab is signed in without a login of
  // its own.
  const other = await context.newPage()
  await other.goto('/')
  await expect(other.getByText("Anna's shop👋")).toBeVisible()
  await logOut(page)
  await expect(button(other, 'Log in to check my bio')).toBeVisible()

  await button(page, 'Sign in').tap()
  await signIn(page, 'new@example.com')
  await expect(button(other, 'Create my BIO')).toBeVisible()
})

test('a deleted account leaves nothing on the phone', async ({ app, page, world }) => {
  await app.signIn('ana@example.com')
  await button(page, 'My account').tap()
  await app.checkScreen()
  await button(page, 'Log out').tap()
  // The second click comes right after the first and must not hit something that the dialog
  // uncovered. The account has to be still signed in for the next step.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).dblclick({ delay: 50 })
  await button(page, 'Delete Account').tap()
  await expect(page.getByText('$540.50')).toBeVisible()
  await button(page, 'Delete my account').tap()
  await expect(button(page, 'Log in to check my bio')).toBeVisible()
  // Reports on their way out still tell whose they are.
  const kept = async () => (await stored(page)).replaceAll('"creator_id":"u-ana"', '')
  // Storage is read anew on each try, because the app may still be clearing it when Home appears.
  await expect.poll(kept).not.toMatch(/u-ana|ana@example\.com|Anna/)
  expect(world.records.accounts['u-ana']).toBeUndefined()
})

test('a page address is chosen once, and a password changed', async ({ app, page, world }) => {
  await app.signIn('new@example.com')
  await button(page, 'My account').tap()
  // The taken name comes first: its refusal must leave the button in place for another try. The
  // free name then ends the choice, and the button has to go.
  for (const [name, answer] of [
    ['ana01', 'This BIO URL has been taken.'],
    ['nina-shops', 'share/nina-shops'],
  ] as const) {
    await button(page, 'My BIO URL').tap()
    await expect(button(page, 'Save')).toBeDisabled()
    await field(page, 'My Bio URL').fill(name)
    await button(page, 'Save').tap()
    await expect(page.getByText(answer)).toBeVisible()
    if (name === 'ana01') await button(page, 'OK').tap()
  }
  await expect(button(page, 'My BIO URL')).toBeHidden()

  await button(page, 'Change your password').tap()
  await field(page, 'Current password').fill('abcd1234')
  await field(page, 'New password').fill('b!cd12345')
  await expect(page.getByText('Passwords must match.')).toBeVisible()
  await field(page, 'Confirm password').fill('b!cd12345')
  await app.checkScreen()
  // Checked before saving, while the passwords stand in the fields: what is being typed must not
  // reach the storage either.
  expect(await stored(page)).not.toMatch(/abcd1234|b!cd12345/)
  await button(page, 'Save').tap()
  await expect(page.getByText("You've updated your password.")).toBeVisible()
  expect(world.records.accounts['u-new']?.password).toBe('b!cd12345')
})

test('a guest is sent from the account screens to sign in, and not back again', async ({ app, page }) => {
  await app.open()
  // Closing the sign-in screen must lead Home. Returning to the account screen would send the
  // guest straight to signing in again, with no way out.
  for (const screen of ['Profile', 'ProfileName', 'ProfileBioUrl', 'ProfilePwd']) {
    await openLink(page, `https://app.test/open?source=email&routerName=${screen}`)
    await expect(page.getByText('WELCOME TO KELPA!')).toBeVisible()
    await button(page, 'Close').tap()
    await expect(button(page, 'Log in to check my bio')).toBeVisible()
    await expect(page.getByText('WELCOME TO KELPA!')).toBeHidden() // it slides out
  }
  for (const leave of [() => button(page, 'Close').tap(), () => page.goBack()]) {
    await page.getByRole('tab', { name: 'Data' }).tap()
    await expect(page.getByText('WELCOME TO KELPA!')).toBeVisible()
    await leave()
    await expect(button(page, 'Log in to check my bio')).toBeVisible()
    await expect(page.getByText('WELCOME TO KELPA!')).toBeHidden()
  }
  // This time she does sign in, and the screen that the link asked for has to open by itself.
  await openLink(page, 'https://app.test/open?source=email&routerName=ProfileName')
  await signIn(page, 'ana@example.com')
  await expect(field(page, 'Name')).toHaveValue('Anna')
  await field(page, 'Name').fill('Annie')
  await button(page, 'Save').tap()
  await expect(page.getByText("Anna's shop👋")).toBeVisible()

  await app.restingPage()
  await app.openScreen('ProfileName')
  await expect(field(page, 'Name')).toHaveValue('Annie')
  // This changes the time that the page reads but fires no timers, so the app has to notice the
  // expiry when she saves.
  await page.clock.setSystemTime(Date.now() + 40 * 24 * 3600_000) // the login has expired
  await field(page, 'Name').fill('Anna')
  await button(page, 'Save').tap()
  await button(page, 'Close').tap()
  await expect(button(page, 'Log in to check my bio')).toBeVisible()
})

test('PayPal is connected on its own pages, which may also refuse', async ({ app, page, world }) => {
  await app.signIn('new@example.com')
  const authorize = '/kelpa/v1/bill/oauth/paypal/authorize'
  const openPayPal = () => openLink(page, 'https://app.test/open?source=email&routerName=ProfilePaypal')

  // `%E0%A4%A` is cut off in the middle, and `decodeURIComponent` throws on such text. The screen
  // must survive it and still let her cancel.
  await world.fault({ path: authorize, status: 200, body: { uri: '/services/ip?error=%E0%A4%A&code=1' } })
  await openPayPal()
  await button(page, 'Cancel').tap()
  // `%26` stands for & and + for a space. Decoding before splitting the query would cut the
  // message off after "not".
  await world.fault({ path: authorize, status: 200, body: { uri: '/services/ip?error=not%26now+please&code=1' } })
  await openPayPal()
  await expect(page.getByText('not&now please')).toBeVisible()
  await button(page, 'OK').tap()

  // Here the service itself refuses, before there is a page to show, and its own words must reach
  // the creator.
  await world.fault({ path: authorize, status: 400, body: { message: 'Not in your country.' } })
  await openPayPal()
  await expect(page.getByText('Not in your country.')).toBeVisible()
  await button(page, 'Ok').tap()
  await expect(button(page, 'Create my BIO')).toBeVisible()

  // After a lost answer, Refresh has to ask again. The second answer is the real one and opens the
  // page in a frame.
  await world.fault({ path: authorize, drop: true })
  await openPayPal()
  await button(page, 'Refresh').tap()
  await page.frameLocator('iframe').getByText('Agree and connect').tap()
  await expect(button(page, 'Create my BIO')).toBeVisible()
  expect(world.records.accounts['u-new']?.user.withdrawalAccount).toBeTruthy()
})

test('Instagram is connected on its own pages, but not an account that somebody else has', async ({ app, page }) => {
  await app.signIn('new@example.com')
  const connect = async (choice: string) => {
    // More than one account can be connected here, so the first entry is taken.
    await page.getByText('Connect', { exact: true }).first().tap()
    await button(page, 'Cancel').tap({ trial: true }) // the screen has come to rest
    await page.frameLocator('iframe').getByText(choice, { exact: true }).tap()
  }

  await button(page, 'My account').tap()
  await connect("Continue with somebody else's account")
  await expect(page.getByText('This Instagram account has been connected by another KELPA user.')).toBeVisible()
  await button(page, 'OK').tap()

  await connect('Continue')
  await button(page, 'Disconnect Instagram').tap()
  await expect(page.getByRole('alertdialog')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('alertdialog')).toBeHidden()
  // One entry is left to connect. A second would mean that Escape had disconnected the account
  // instead of just closing the question.
  await expect(page.getByText('Connect', { exact: true })).toHaveCount(1)
})
