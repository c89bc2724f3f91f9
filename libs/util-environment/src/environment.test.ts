import { checkEnvironment } from './checkEnvironment'
import { originOf } from './originOf'

const keysOf = (build: object) => Object.keys(build).map((key) => `EXPO_PUBLIC_${key}`)

function environmentOf(build: Record<string, string>) {
  jest.resetModules()
  const before = process.env
  process.env = build as NodeJS.ProcessEnv
  try {
    return { ...require('./Contacts'), ...require('./Envs'), ...require('./Installation') } as typeof import('.')
  } finally {
    process.env = before
  }
}

test('each setting comes from the variable of its own name', () => {
  const { Envs, Installation } = environmentOf({})
  const names = [...keysOf(Envs), ...keysOf(Installation)]
  const given = environmentOf(Object.fromEntries(names.map((name) => [name, name])))

  expect(Object.keys(Envs)).toHaveLength(43)
  expect(Object.values({ ...given.Envs, ...given.Installation })).toEqual(names)
})

test('the sandbox stands in for what is missing, wherever it runs, but never in production', () => {
  const { Envs } = environmentOf({ EXPO_PUBLIC_SANDBOX_URL: 'http://127.0.0.1:4107', EXPO_PUBLIC_IOV_SUB_KEY: 'own' })
  expect(Envs).toMatchObject({
    BFF_GQL_URI: 'http://127.0.0.1:4107/graphql',
    AUTH0_DOMAIN_CO: '127.0.0.1:4107',
    IOV_SUB_KEY: 'own',
  })

  const production = environmentOf({ EXPO_PUBLIC_APP_ENV: 'prod' })
  expect(new Set(Object.values(production.Envs))).toEqual(new Set(['', 'prod']))
  expect(new Set(Object.values(production.Installation))).toEqual(new Set(['']))
})

test('a production build without a required value fails and names it', () => {
  const { Contacts, Envs, Installation } = environmentOf({})
  const names = [Contacts, Envs, Installation].flatMap(keysOf)
  const complete = {
    ...Object.fromEntries(names.map((name) => [name, 'x'])),
    EXPO_PUBLIC_APP_ENV: 'prod',
    EXPO_PUBLIC_SANDBOX_URL: '',
  }

  expect(() => checkEnvironment({ ...complete, EXPO_PUBLIC_SCROLL_BANNERS: '' })).not.toThrow()
  expect(() => checkEnvironment({ ...complete, EXPO_PUBLIC_SPLIT_KEY_CO: ' ' })).toThrow(
    'A production build needs a value for EXPO_PUBLIC_SPLIT_KEY_CO.',
  )
  expect(() => checkEnvironment({ ...complete, EXPO_PUBLIC_SANDBOX_URL: 'http://127.0.0.1:4000' })).toThrow(
    'SANDBOX_URL',
  )
  expect(() => checkEnvironment({ ...complete, EXPO_PUBLIC_APP_ENV: 'production' })).toThrow('"production"')
  expect(() => checkEnvironment({})).not.toThrow()
})

test.each([
  ['127.0.0.1:4000', 'http://127.0.0.1:4000'],
  ['127.0.0.1.example.com', 'https://127.0.0.1.example.com'],
  ['login.example.com', 'https://login.example.com'],
])('the origin of %s', (host, origin) => expect(originOf(host)).toBe(origin))
