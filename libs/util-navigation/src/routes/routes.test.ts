import * as acquisition from './acquisition'
import * as cashFlow from './cashFlow'
import * as deposits from './deposits'
import * as identity from './identity'
import * as journeys from './journeys'
import * as lending from './lending'
import * as payments from './payments'
import * as profile from './profile'
import * as shopping from './shopping'

test('two routes share a name only where they are one and the same screen', () => {
  const tables = {
    ...acquisition,
    ...cashFlow,
    ...deposits,
    ...identity,
    ...journeys,
    ...lending,
    ...payments,
    ...profile,
    ...shopping,
  }
  const names = Object.values(tables).flatMap((table) => Object.values<string>(table))
  const shared = names.filter((name, index) => names.indexOf(name) !== index)

  expect(shared.sort()).toEqual([
    'FEATURE_MODULE_CHECKOUT_CART_SUMMARY',
    'FEATURE_MODULE_DOCUMENTS',
    'FEATURE_MODULE_MARKETPLACE_MAIN',
    'FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS',
    'FEATURE_MODULE_PROFILE_ABOUT_KUVO',
    'FEATURE_MODULE_PROFILE_PERSONAL_DATA_AUTHORIZATION',
    'FEATURE_MODULE_PROFILE_PRIVACY_POLICY',
    'FEATURE_MODULE_PROFILE_SUPER_INDUSTRY_AND_JOB',
    'FEATURE_MODULE_PROFILE_TERMS_AND_CONDITIONS',
  ])
})
