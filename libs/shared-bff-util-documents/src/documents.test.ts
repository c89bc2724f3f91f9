import { globSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { Kind, print, visit } from 'graphql'
import {
  AddressFieldsFragmentDoc,
  DeleteShippingAddressDocument,
  GetUserRoleDocument,
  gql,
  PurchaseType,
  SelectShippingAddressDocument,
} from '.'
import { texts } from './generated/texts'

const root = join(__dirname, '../../..')
const isOurs = (path: string) => !/node_modules|generated|dist|\.test\.|shared-bff-util-documents/.test(path)

test('every text that a feature writes has its document, and a text that differs by a blank has none', () => {
  const files = globSync('{apps/kuvomobile,libs}/**/*.{ts,tsx}', { cwd: root, exclude: (path) => !isOurs(path) })
  const written = files.flatMap((file) =>
    [...readFileSync(join(root, file), 'utf8').matchAll(/\bgql\(\s*`([^`]+)`/g)].map(([, text]) => ({ file, text })),
  )
  expect(written.filter(({ text }) => !('definitions' in gql(text ?? '')))).toEqual([])
  expect(written.filter(({ text }) => 'definitions' in gql(`${text} `))).toEqual([])
})

test('two features that write the same text share its document', () => {
  const text = texts[0]?.[0] ?? ''
  expect(gql(text)).toBe(gql(text))
})

test('an operation carries the fragments that it spreads', () => {
  for (const document of [DeleteShippingAddressDocument, SelectShippingAddressDocument]) {
    expect(document.definitions.map(({ kind }) => kind)).toEqual(['OperationDefinition', 'FragmentDefinition'])
    expect(print(document)).toContain(print(AddressFieldsFragmentDoc))
  }
})

test('the client can add to a document', () => {
  const rename = () => ({ kind: Kind.NAME, value: 'other' })
  expect(print(visit(GetUserRoleDocument, { Name: rename }))).toContain('query other')
  expect(print(GetUserRoleDocument)).toContain('query GetUserRole')
})

test('members of an enumeration are named after their values', () => {
  expect(PurchaseType).toMatchObject({ ECommerce: 'E_COMMERCE', KuvoMarketplace: 'KUVO_MARKETPLACE', All: 'ALL' })
})
