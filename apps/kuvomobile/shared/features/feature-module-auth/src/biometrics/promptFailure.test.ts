import { promptFailure } from './promptFailure'

test.each([
  ['Could not authenticate the user: Lockout. Demasiados intentos. Inténtalo más tarde.', 'LOCKOUT'],
  ['Could not authenticate the user: Lockout permanent. Sensor de huellas inhabilitado.', 'LOCKOUT'],
  ['Could not authenticate the user: No biometrics enrolled. No hay huellas digitales registradas.', 'NOT_ENROLLED'],
  ['Could not authenticate the user: User canceled the authentication. Cancelar', 'USER_CANCEL'],
  ['Authentication failed: lockout', 'LOCKOUT'],
  ['Authentication failed: not enrolled', 'NOT_ENROLLED'],
  ['Could not authenticate the user: Timeout. Se agotó el tiempo.', 'AUTHENTICATION_FAILED'],
])('a phone that says “%s” means %s', (message, code) => expect(promptFailure(new Error(message)).code).toBe(code))
