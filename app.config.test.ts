jest.mock('tsx/cjs', () => ({}))

test.each([
  ['http://updates.test', 'certificate.pem'],
  ['https://updates.test', ''],
])('no build takes its updates from %s with the certificate "%s"', (UPDATES_URL, UPDATES_CERTIFICATE) => {
  jest.replaceProperty(process, 'env', { ...process.env, UPDATES_URL, UPDATES_CERTIFICATE })
  expect(() => jest.requireActual('./app.config')).toThrow('UPDATES_URL needs https')
})
