import { getPremiumVariant, isPrimeIntroRollout } from './premium'

test.each([
  ['prime_intro_rollout', 'UPFRONT', true],
  ['premium_ec_sticky', 'GAMIFIED', false],
  ['PREMIUM_NC_CONTROL', undefined, false],
  [undefined, undefined, false],
])('the treatment %s', (treatment, variant, isRollout) =>
  expect([getPremiumVariant(treatment), isPrimeIntroRollout(treatment)]).toEqual([variant, isRollout]),
)
