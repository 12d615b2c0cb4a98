import { Platform } from 'react-native'

const webStyle = {
  fontFamily: 'Century Gothic',
  fontSize: '18px',
  lineHeight: '20px',
  textAlign: 'center',
  fontWeight: '700',
  color: '#222222',
}

test.each([
  ['ios', webStyle, { fontFamily: 'Century Gothic', fontWeight: '700', color: '#222222' }],
  ['android', webStyle, { fontFamily: 'GOTHIC', color: '#222222' }],
  ['android', { fontFamily: 'Comic Sans' }, { fontFamily: 'Helvetica Neue' }],
  ['android', undefined, { fontFamily: 'Helvetica Neue' }],
] as const)('%s draws %o as %o', (os, style, drawn) => {
  jest.isolateModules(() => {
    jest.replaceProperty(Platform, 'OS', os)
    expect(require('./remChangePt').remChangePt(style)).toEqual(drawn)
  })
})
