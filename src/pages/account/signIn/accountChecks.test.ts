import * as texts from '@/utils/accountTexts'
import { checkEmail, checkPsw, checkUserName } from './accountChecks'

test.each([
  [checkEmail, '', texts.ERROR_EMAIL],
  [checkEmail, 'mia@example', texts.ERROR_EMAIL],
  [checkEmail, 'mia@Example.com', texts.ERROR_EMAIL],
  [checkEmail, 'Mia..b@example.com, please', undefined],
  [checkEmail, 'mia@[127.0.0.1]', undefined],
  [checkPsw, 'abc d12', texts.ERROR_PASS2],
  [checkPsw, 'abcdefgh', texts.ERROR_PASS1],
  [checkPsw, '12345678', texts.ERROR_PASS1],
  [checkPsw, 'abcd 1234', texts.ERROR_PASS1],
  [checkPsw, 'ABCD1234', undefined],
  [checkUserName, '', texts.ERROR_USERNAME1],
  [checkUserName, 'ab_d', texts.ERROR_USERNAME3],
  [checkUserName, '-----', undefined],
  [checkUserName, 'a'.repeat(64), undefined],
  [checkUserName, '_'.repeat(65), texts.ERROR_USERNAME4],
  [checkUserName, 'ab_de', texts.ERROR_USERNAME2],
])('%p judges "%s": %s', (check, text, des) => {
  expect(check(text)).toEqual(des ? { success: false, des } : { success: true })
})
