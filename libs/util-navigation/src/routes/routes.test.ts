import { globSync } from 'node:fs'

test('two routes share a name only where they are one and the same screen', () => {
  const files = globSync('*.ts', { cwd: __dirname }).filter((file) => !file.includes('.test.'))
  const tables = files.flatMap((file) => Object.values<Record<string, string>>(require(`./${file}`)))
  const names = tables.flatMap((table) => Object.values(table))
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
