import {
  BRE_B_KEYS_REGEX,
  ColombianBankAccountNumberRegex,
  ColombianCellphoneRegex,
  detectPattern,
  findSimilarDomain,
  ID_REGEX,
  isStringInList,
  levenshteinDistance,
  SpanishNameRegex,
} from '.'

const digits = (count: number) => '3'.repeat(count)
const letters = (count: number) => 'a'.repeat(count)

const rules: [string, RegExp, accepted: string[], refused: string[]][] = [
  ['cellphone', ColombianCellphoneRegex, ['3001234567', '9001234567'], ['300123456', '30012345678', '6011234567']],
  [
    'account',
    ColombianBankAccountNumberRegex,
    [digits(8), digits(15)],
    [digits(7), digits(16), '1234 5678', '12345678\n'],
  ],
  [
    'cédula',
    ID_REGEX.ColombiaCc,
    [digits(5), digits(11), '123456789-0', 'AB1234567'],
    [digits(4), digits(12), 'ab1234567', 'AB123456', '12345678-0'],
  ],
  ['identity card', ID_REGEX.IdentityCard, [digits(10), digits(11)], [digits(9), digits(12)]],
  ['passport', ID_REGEX.Passport, ['aB123456'], ['A1234567', 'AB12345']],
  ['cédula de extranjería', ID_REGEX.ForeignerCc, [digits(6), `abc${digits(10)}`], [digits(5), `abcd${digits(6)}`]],
  ['birth certificate', ID_REGEX.BirthCertificate, [digits(15), digits(20)], [digits(14), digits(21)]],
  ['foreign document', ID_REGEX.ForeignIdentificationDocument, ['a', '1a'.repeat(10)], ['', letters(21), 'a-1']],
  ['NIT', ID_REGEX.Nit, [digits(9), `${digits(10)}-1`], [digits(8), `${digits(10)}-`]],
  [
    'key: e-mail',
    BRE_B_KEYS_REGEX.BreBEmail,
    [`${letters(30)}@a.co`, `a@${letters(61)}.co`, 'a.b_c%d+e-f@una.caja.com.co'],
    [`${letters(31)}@a.co`, `a@${letters(62)}.co`, 'a@b.c', 'a@b', '@b.co'],
  ],
  ['key: document', BRE_B_KEYS_REGEX.Dni, [digits(5), digits(18)], [digits(4), digits(19)]],
  [
    'key: its own',
    BRE_B_KEYS_REGEX.AlphanumericKey,
    ['@sofia', `@${letters(20)}`],
    ['@sofi', `@${letters(21)}`, '@so_fia'],
  ],
  ['key: merchant', BRE_B_KEYS_REGEX.CommerceCode, ['0012345678'], ['001234567', '1012345678']],
  ['name', SpanishNameRegex, ['', "Íñigo D'Arco Núñez-P."], ['Ana 2', 'Łucja']],
]

test.each(rules)('%s', (_, rule, accepted, refused) => {
  expect(accepted.filter((text) => !rule.test(text))).toEqual([])
  expect(refused.filter((text) => rule.test(text))).toEqual([])
})

test.each([
  [undefined, 'empty'],
  ['@', 'alphanumeric'],
  ['sofia@', 'email'],
  ['sofia', 'potential-email'],
  ['+57 300', 'numeric'],
])('“%s” is typed: %s', (text, pattern) => expect(detectPattern(text)).toBe(pattern))

test.each([
  ['gmail.com', null],
  ['GMAIL.CO', 'gmail.com'],
  // As near to the second one.
  ['xtmail.com', 'gmail.com'],
  ['otmail.com', 'hotmail.com'],
  ['kuvo.example', null],
  ['', null],
])('after the “@” stands “%s”: perhaps %s', (text, domain) => expect(findSimilarDomain(text)).toBe(domain))

test('the distance counts each change once, capitals too', () => {
  expect(['', 'abc', 'ABc', 'acb', 'xabcx'].map((text) => levenshteinDistance(text, 'abc'))).toEqual([3, 0, 2, 2, 2])
})

test('a name is in the list whatever its capitals and the blanks around it', () => {
  expect(isStringInList(' viaje ', ['Casa', 'VIAJE\t'])).toBe(true)
  expect(isStringInList('viaje', [])).toBe(false)
})
