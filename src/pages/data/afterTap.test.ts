import { afterTap } from './afterTap'

test('taps choose platforms one by one, and all of them after the last one went', () => {
  const platforms = ['SocialInstagram', 'SocialTikTok']
  const taps = ['SocialInstagram', 'SocialTikTok', 'SocialInstagram', 'SocialTikTok', 'SocialAll']
  let chosen = ['SocialAll']
  const steps = taps.map(code => {
    chosen = afterTap(code, chosen, platforms)
    return chosen.map(name => name.replace('Social', '')).join()
  })
  expect(steps).toEqual(['Instagram', 'Instagram,TikTok', 'TikTok', 'All', 'All'])
  expect(afterTap('SocialTikTok', ['SocialTikTok'], ['SocialTikTok'])).toEqual(['SocialTikTok'])
})
