import { openPage } from './openPage'

const opened = (name: string, params?: Parameters<typeof openPage>[2]) => {
  const dispatch = jest.fn()
  const routeNames = [
    'StatusPage',
    'PreviewPdf',
    'BootcampDetail',
    'BootcampList',
    'ProfileName',
    'SignIn',
    'SignUp',
    'ResetEmail',
    'ResetPwd',
    'CreatAccount',
    'CollectPicture',
    'Master',
    'AddPostToCollection',
    'BioCollections',
    'MoreProduct',
    'Fission',
  ]
  openPage({ dispatch, getState: () => ({ routeNames }) } as never, name, params)
  const { name: screen, params: told } = dispatch.mock.calls[0]?.[0].payload ?? {}
  return screen === 'TabNavigation' ? told.screen : told ? [screen, told] : screen
}

test.each([
  ['StatusPage', { type: '3', result: { auth: { accessToken: 'x' } } }, ['StatusPage', { type: 3 }]],
  ['ProfileName', { onsuccess: 'x' }, 'ProfileName'],
  ['Master', { campaign: 'spring' }, ['Fission', { campaign: 'spring' }]],
  ['PreviewPdf', { url: 'javascript:alert(1)', title: 'A' }, 'Home'],
  [
    'PreviewPdf',
    { url: 'https%3A%2F%2Fkelpa.test%2Fnews', title: { a: 'b' } },
    ['PreviewPdf', { url: 'https://kelpa.test/news' }],
  ],
])('a link to "%s" hands over only what is safe and fits: %j', (name, params, target) => {
  expect(opened(name, params)).toEqual(target)
})

test.each([
  ['StatusPage', undefined, 'SignIn'],
  ['StatusPage', { type: '99' }, 'SignIn'],
  ['StatusPage', { type: { a: '3' } }, 'SignIn'],
  ['StatusPage', { type: '2', token: 'mailed' }, 'SignIn'],
  ['ResetPwd', { token: 'mailed' }, 'ResetEmail'],
  ['CreatAccount', { token: 'mailed', email: 'somebody@else.test' }, 'SignUp'],
  ['CollectPicture', undefined, 'BIO'],
  ['BootcampDetail', { id: {} }, 'BootcampList'],
  ['MoreProduct', undefined, 'Data'],
  ['AddPostToCollection', undefined, 'BioCollections'],
])('"%s" with %j leads to where its way begins', (name, params, beginning) => {
  expect(opened(name, params)).toBe(beginning)
})

test.each(['Nowhere', '', 'constructor'])('the unknown name "%s" opens nothing', name => {
  expect(opened(name, {})).toBeUndefined()
})
