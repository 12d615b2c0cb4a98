/*
 * Changes the look of a creator's page in the appearance sheet and checks what the services have
 * saved, not just what the screen shows. `openSheet` brings up the sheet, and `savedTree` fetches
 * the published page from the services' records, out of which the accessors of the app pick single
 * blocks. The app saves in the background, so most checks poll and read the tree anew each time.
 * The second test does the same for pictures and plants faults on the upload path.
 */
import type { Page } from '@playwright/test'
import type { TemplateNode } from '../src/types/template'
import { getBackgroundImageData, getInfoData, getLinkData } from '../src/utils/template/blockAccessors'
import { chooseFile } from './chooseFile'
import { expect, test } from './journey'
import { takePhoto } from './photos'
import type { World } from './services'

const UPLOADS = '/paas/s3/object/kelpa-downloads'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

/**
 * Waits for the checked radio, so the sheet is open and shows the present look before a test
 * changes it.
 */
const openSheet = async (page: Page) => {
  await press(page, 'Edit Bio')
  await press(page, 'Appearance')
  await expect(page.getByRole('radio', { name: 'Applied' })).toBeChecked()
}

/**
 * Name and type claim a picture, but the bytes are plain text, so the error shows only when
 * something tries to decode them.
 */
const BROKEN = { name: 'wall.png', mimeType: 'image/png', buffer: Buffer.from('no picture') }

/**
 * An account or page that isn't there gives an empty tree, so a poll can go on instead of failing
 * on undefined.
 */
const savedTree = ({ records }: World): TemplateNode[] =>
  records.accounts['u-ana']?.templates.find(({ status }) => status === 'Published')?.block ?? []

test('a creator gives her page a look of its own', async ({ app, page, world }) => {
  const background = () => getBackgroundImageData('module7', savedTree(world)).backgroundImage
  await app.signIn('ana@example.com')
  await openSheet(page)
  await app.checkScreen()

  await page.getByRole('radio', { name: 'Marble' }).click()
  await expect.poll(() => background()?.style?.backgroundColor).toBe('#FFFFFF')
  // 'Applied' has to bring back the look from before, whose background isn't white.
  await page.getByRole('radio', { name: 'Applied' }).click()
  await expect.poll(() => background()?.style?.backgroundColor).not.toBe('#FFFFFF')

  await page.getByRole('tab', { name: 'LINK STYLE' }).click()
  await page.getByRole('radiogroup', { name: 'Round corners' }).getByRole('radio', { name: 'Full' }).click()
  await press(page, 'Custom button color')
  // This colour is left by Back without Submit. The colour submitted later is the one that must be
  // saved.
  await page.getByLabel('Hex').fill('#abcdef')
  await press(page, 'Back')
  await press(page, 'Custom button color')
  const { width, height } = page.viewportSize() ?? { width: 390, height: 844 }
  await page.getByLabel('Hex').click()
  await page.setViewportSize({ width, height: 340 }) // the keyboard comes up
  // A ratio of 1 asks for the whole field: none of it may be cut off in the 340 pixels that are
  // left.
  await expect(page.getByLabel('Hex')).toBeInViewport({ ratio: 1 })
  await page.getByLabel('Hex').fill('#123abc')
  await page.setViewportSize({ width, height })
  await press(page, 'Submit')
  await press(page, 'Custom link border color')
  await page.getByRole('button', { name: 'Submit' }).dblclick({ delay: 50 }) // as it is
  await app.checkScreen()

  await page.getByRole('tab', { name: 'TEXT' }).click()
  await page.getByRole('radio', { name: 'Oleo Script' }).click()
  await app.checkScreen()

  await page.getByRole('tab', { name: 'BACKGROUND' }).click()
  await press(page, 'FILTER COLOR')
  await page.getByLabel('Opacity').hover()
  await page.mouse.down()
  // Pulls the slider far past its left end, where the value must stop at 0. One arrow key then
  // adds the smallest step, 0.01.
  await page.mouse.move(0, 0, { steps: 5 })
  await page.mouse.up()
  await expect.poll(() => background()?.style?.opacity).toBe(0)
  await page.getByLabel('Opacity').press('ArrowRight')
  await expect.poll(() => background()?.style?.opacity).toBe(0.01)
  await app.checkScreen()

  const { linkGroupStyle } = getLinkData('module7', savedTree(world)).linkGroup?.props ?? {}
  // Colours are saved in capitals: `#123abc` was typed and `#123ABC` is expected. The border was
  // submitted unchanged and stays black.
  expect(linkGroupStyle.buttonStyle).toMatchObject({
    borderRadius: '50px',
    backgroundColor: '#123ABC',
    borderColor: '#000000',
  })
  expect(getInfoData('module7', savedTree(world)).title?.style?.fontFamily).toBe('OleoScript')
})

test('pictures come from the gallery, and a failed upload leaves the page as it is', async ({ app, page, world }) => {
  const pictures = () => ({
    background: getBackgroundImageData('module7', savedTree(world)).backgroundImage?.props.src,
    cover: getInfoData('module7', savedTree(world)).headerImage?.props.src,
  })
  await app.signIn('ana@example.com')
  const photo = await takePhoto(page, 300, 400, { lying: true })
  await openSheet(page)
  await page.getByRole('tab', { name: 'BACKGROUND' }).click()

  // Taking the old cover away first makes sure that the address found later belongs to the new
  // upload.
  await press(page, 'Remove cover image')
  await expect.poll(() => pictures().cover).toBe('')
  await chooseFile(page, 'Upload cover image', BROKEN)
  await expect(page.getByText("This file can't be opened.")).toBeVisible()
  // With nothing to show, there must be nothing to save either.
  await expect(page.getByRole('button', { name: 'Save' })).toBeHidden()
  await chooseFile(page, 'Upload cover image', photo)
  // After a cancelled choice the same file must work again, although a browser reports no change
  // when an input gets the file it already holds.
  await press(page, 'Cancel')
  await press(page, 'Sure')
  await chooseFile(page, 'Upload cover image', photo)
  await press(page, 'Save')
  await expect(page.getByRole('button', { name: 'Remove cover image' })).toBeVisible()
  await expect.poll(() => pictures().cover).toMatch(/^http/)

  await press(page, 'BACKGROUND IMAGE')
  // The error belonged to the cover and must not turn up beside the background.
  await expect(page.getByText("This file can't be opened.")).toBeHidden()
  await chooseFile(page, 'Upload background image', BROKEN)
  await expect(page.getByText("This file can't be opened.")).toBeVisible()
  // The first upload is lost on the way; choosing the same photo again must be enough to repeat
  // it.
  await world.fault({ path: UPLOADS, drop: true })
  await chooseFile(page, 'Upload background image', photo)
  await expect(page.getByText('Please check your internet connection')).toBeVisible()
  await chooseFile(page, 'Upload background image', photo)
  await expect(page.getByRole('button', { name: 'Remove background image' })).toBeVisible()
  await expect.poll(() => pictures().background).toMatch(/^http/)
  // Fetches the uploaded file and looks for the Exif marker in its bytes. The photo has it, which
  // proves that the search works, and the upload must not.
  const sent = await (await page.request.get(pictures().background ?? '')).body()
  expect([photo.buffer, sent].map(file => file.includes('Exif'))).toEqual([true, false]) // where it was taken

  await press(page, 'Remove background image')
  // Five seconds leave time to switch tabs while the upload runs. The picture must still be there
  // on return, but can't be removed before it has arrived.
  await world.fault({ path: UPLOADS, delayMs: 5000 })
  await chooseFile(page, 'Upload background image', photo)
  await page.getByRole('tab', { name: 'TEXT' }).click()
  await page.getByRole('tab', { name: 'BACKGROUND' }).click()
  await press(page, 'BACKGROUND IMAGE')
  await expect(page.getByRole('img', { name: 'Background image' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Remove background image' })).toBeHidden()

  await app.openScreen('Profile')
  await press(page, 'Log out')
  await page.getByRole('alertdialog').getByRole('button', { name: 'Log out' }).click()
  await expect(page.getByText('Log in to check my bio')).toBeVisible()
  // Not polled: once the guest's Home shows, the address must already be saved, so logging out may
  // not cut the upload off.
  expect(pictures().background).toMatch(/^http/)
})
