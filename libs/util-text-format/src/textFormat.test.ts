import {
  capitalizeName,
  fontUnitPercentageToPixels,
  formatPhoneNumber,
  getInitials,
  maskCellphone,
  maskDNI,
  maskEmail,
  maskName,
  maskString,
  nationalIdFormatter,
} from '.'

const phone = (phoneNumber: string) => formatPhoneNumber({ phoneNumber })
const localPhone = (phoneNumber: string) => formatPhoneNumber({ phoneNumber, includeCountryCode: false })
const shortEmail = (email: string) => maskEmail(email, 3)
const unmasked = (text: string) => maskString(text, { maxMaskSymbols: 0 })

test.each<[(text: string) => string, string, string]>([
  [maskCellphone, '1234567890', '123****890'],
  [maskCellphone, '1234567', '123*567'],
  [maskCellphone, '123456', '123456'],
  [maskDNI, '1234567890', '123*****90'],
  [maskDNI, '123456', '123*56'],
  [maskDNI, '12345', '12345'],
  [maskEmail, 'juan.perez@kuvo.co', 'j********z@kuvo.co'],
  [shortEmail, 'juan.perez@kuvo.co', 'j***z@kuvo.co'],
  [maskEmail, 'ab@kuvo.co', 'ab@kuvo.co'],
  [shortEmail, 'ab@kuvo.co', 'a***b@kuvo.co'],
  [maskEmail, 'a.b@c@kuvo.co', 'a***c@kuvo.co'],
  [maskEmail, 'ab@@kuvo.co', 'a*@@kuvo.co'],
  [maskEmail, 'a@kuvo.co', 'a@kuvo.co'],
  [maskEmail, 'juan.perez', 'juan.perez'],
  [maskName, 'Juan Camilo  Pérez', 'Jua* Cam***  Pér**'],
  [maskName, 'Ana Luz', 'Ana Luz'],
  [maskString, '1234567890', '**7890'],
  [maskString, '12345', '*2345'],
  [maskString, '1234', '1234'],
  [unmasked, '1234567890', '1234567890'],
  [capitalizeName, "ANA LUCÍA o'neill-ÁLVAREZ", "Ana Lucía O'Neill-Álvarez"],
  [capitalizeName, 'ÑAÑEZ', 'Ñañez'],
  [phone, '(123) 456-7890', '(+57) 123-456-7890'],
  [phone, '+57 123 456 7890', '(+57) 123-456-7890'],
  [phone, '+1 234 567 8901', '(+12) 345-678-901'],
  [phone, '12345678901', '(+57) 123-456-7890'],
  [phone, '1234567', '(+57) 123-456-7'],
  [phone, '12345', '(+57) 123-45'],
  [phone, '12', '(+57) 12'],
  [phone, '+57', ''],
  [localPhone, '1234567890', '123-456-7890'],
  [getInitials, 'juan perez gomez', 'JP'],
  [getInitials, ' ana  maria', 'AM'],
  [getInitials, '   ', ''],
  [nationalIdFormatter, '1.234.567.890', '1.234.567.890'],
  [nationalIdFormatter, '0012345', '12.345'],
  [nationalIdFormatter, '1000', '1.000'],
  [nationalIdFormatter, '000', ''],
  [nationalIdFormatter, 'abc', ''],
  [maskName, '', ''],
  [maskEmail, '', ''],
])('%p of "%s" is "%s"', (format, text, expected) => {
  expect(format(text)).toBe(expected)
})

test.each([maskCellphone, maskDNI, maskEmail, maskName, maskString])('%p of nothing is empty', (mask) => {
  expect([mask(undefined), mask(null)]).toEqual(['', ''])
})

test('reads percentages of the design tokens', () => {
  expect(fontUnitPercentageToPixels('100px', '40px')).toBe(40)
  expect(fontUnitPercentageToPixels('0px', '40px')).toBe(0)
})
