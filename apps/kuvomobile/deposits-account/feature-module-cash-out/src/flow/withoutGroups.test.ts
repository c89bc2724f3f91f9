import { accountNumberOf, withoutGroups } from './withoutGroups'

test.each([
  // A digit too few, and a landline: without "+57" both could be a stranger's document.
  ['+57 300 123 456', '+57 300 123 456'],
  ['+57 1 234 5678', '+57 1 234 5678'],
  ['900.412.776-1', '900412776-1'],
  ['1.2@correo.test', '1.2@correo.test'],
])('“%s” is read as “%s”', (text, number) => expect(withoutGroups(text)).toBe(number))

test('an account has no hyphens', () => expect(accountNumberOf('180-12345-6')).toBe('180123456'))
