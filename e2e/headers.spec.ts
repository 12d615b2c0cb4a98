import { expect, test } from './journey'

/** Screens with the common header, by the control that leaves them. */
const SCREENS = [
  [
    'Back',
    ...['BioEdit', 'BioCollections', 'ProductEdit', 'CollectPicture', 'BioSearch', 'ProductList', 'BioSearchRecs'],
    ...['BioSearchMySaved', 'BioConvertProductList', 'RetailersSearch', 'ProductSecondH5', 'MySaved', 'Cover'],
    ...['KelpaStoreSearchHistory', 'KelpaStoreProductList', 'VisualSearchListForBio', 'VisualSearchListForKelpaStore'],
  ],
  [
    'Back',
    ...['ProfileName', 'ProfilePwd', 'ProfileBioUrl', 'PreviewPdf', 'Earnings', 'PendingEarnings', 'ConfirmedEarnings'],
    ...['FailedEarnings', 'BillingDetails', 'MoreProduct', 'DataH5', 'BootcampList', 'BootcampDetail', 'Terms'],
    ...['DiscipleRewardsList'],
  ],
  [
    'Close',
    ...['BioPreview', 'BioFilter', 'AddPostToCollection', 'RetailersDetail', 'PaymentDetail', 'ProductBuyNow'],
    ...['Profile'],
  ],
  ['Cancel', 'ProfilePaypal', 'Instagram'],
] as const

for (const [name, ...screens] of SCREENS) {
  test(`"${name}" leaves ${screens[0]} and its like`, async ({ app, page }) => {
    const leave = page.getByRole('button', { name, exact: true })
    await app.signIn('ana@example.com')
    for (const screen of screens) {
      await app.openScreen(screen)
      await leave.tap()
      await expect(leave, screen).toBeHidden()
    }
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
  })
}

test('two quick taps on "Back" leave one screen, and so do two presses of a key', async ({ app, page }) => {
  const back = page.getByRole('button', { name: 'Back', exact: true })
  const title = (name: string) => page.getByRole('heading', { name, exact: true })
  await app.signIn('ana@example.com')
  for (const screen of ['BioCollections', 'Earnings', 'FailedEarnings', 'Terms'] as const) await app.openScreen(screen)

  await expect(title('Terms')).toBeVisible()
  await back.dblclick()
  await expect(title('Failed Earnings')).toBeVisible()

  await back.tap({ trial: true }) // the slide is over
  await back.press('Enter')
  await page.keyboard.press('Enter')
  await expect(title('My Earnings')).toBeVisible()
})

test("the tabs' headers lead to their searches and lists", async ({ app, page, world }) => {
  const open = (name: string) => page.getByRole('button', { name, exact: true }).tap()
  const field = page.getByRole('textbox', { name: 'Search' })
  await app.open()

  await page.getByRole('tab', { name: 'Retailers' }).tap()
  await app.checkScreen()
  await open('Search')
  await expect(field).toBeFocused()
  await field.fill('bolt')
  await field.press('Enter')
  await expect.poll(async () => (await world.requests('/kelpa/v2/retailers')).length).toBe(1)
  await expect(field).toHaveValue('bolt')
  await open('Back')
  await open('Back')
  await open('All retailers')
  await expect(field).toHaveValue('')
  await open('Back')

  await page.getByRole('tab', { name: 'Products' }).tap()
  await app.checkScreen()
  await open('Search')
  await open('Back')
  await open('My saved')
  await expect(page.getByRole('button', { name: 'Sign in', exact: true })).toBeVisible()
})

test("the browser's back button leaves a screen however new it is", async ({ app, page }) => {
  await page.addInitScript(() => {
    // what a page asks for takes a while in a busy browser
    const go = history.go.bind(history)
    history.go = by => void setTimeout(go, 100, by)
  })
  await app.signIn('ana@example.com')
  await app.openScreen('Data')
  // the first visit leaves an entry in the browser's history
  for (const round of ['first', 'second']) {
    await app.openScreen('BootcampList')
    await page.goBack()
    await expect(page.getByRole('button', { name: 'Back' }), round).toBeHidden()
  }
})
