export const PREMIUM_TREATMENTS = {
  PREMIUM_NC1: 'PREMIUM_NC1',
  PREMIUM_NC2: 'PREMIUM_NC2',
  PREMIUM_EC1: 'PREMIUM_EC1',
  PREMIUM_EC2: 'PREMIUM_EC2',
  PREMIUM_EC_STICKY: 'PREMIUM_EC_STICKY',
  PREMIUM_EC_CONTROL: 'PREMIUM_EC_CONTROL',
  PREMIUM_NC_CONTROL: 'PREMIUM_NC_CONTROL',
  PREMIUM_EC_STANDARD: 'PREMIUM_EC_STANDARD',
  PRIME_CUPO_ROLLOUT: 'PRIME_CUPO_ROLLOUT',
  PRIME_INTRO_ROLLOUT: 'PRIME_INTRO_ROLLOUT',
} as const

export const PREMIUM_VARIANTS = { UPFRONT: 'UPFRONT', GAMIFIED: 'GAMIFIED' } as const
export type PREMIUM_VARIANTS = keyof typeof PREMIUM_VARIANTS

/** The treatments that show each variant; those of control groups show none. */
export const VARIANT_CONFIG = new Map<PREMIUM_VARIANTS, string[]>([
  [
    PREMIUM_VARIANTS.UPFRONT,
    [
      PREMIUM_TREATMENTS.PREMIUM_NC1,
      PREMIUM_TREATMENTS.PREMIUM_NC2,
      PREMIUM_TREATMENTS.PREMIUM_EC1,
      PREMIUM_TREATMENTS.PREMIUM_EC2,
      PREMIUM_TREATMENTS.PREMIUM_EC_STANDARD,
      PREMIUM_TREATMENTS.PRIME_CUPO_ROLLOUT,
      PREMIUM_TREATMENTS.PRIME_INTRO_ROLLOUT,
    ],
  ],
  [PREMIUM_VARIANTS.GAMIFIED, [PREMIUM_TREATMENTS.PREMIUM_EC_STICKY]],
])

type Treatment = string | null | undefined

export const getPremiumVariant = (treatment: Treatment) =>
  [...VARIANT_CONFIG].find(([, treatments]) => treatments.includes(treatment?.toUpperCase() ?? ''))?.[0]

export const isPrimeIntroRollout = (treatment: Treatment) =>
  treatment?.toUpperCase() === PREMIUM_TREATMENTS.PRIME_INTRO_ROLLOUT
