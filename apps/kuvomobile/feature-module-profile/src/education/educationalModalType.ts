/**
 * Names the educational pages once, for values and for the type below.
 */
export const educationalModalType = {
  NOTIFICATIONS_PUSH: 'NOTIFICATIONS_PUSH',
  BENEFITS: 'BENEFITS',
  BUY_PSE: 'BUY_PSE',
  FIRST_SHOP: 'FIRST_SHOP',
} as const
export type EducationalModalType = keyof typeof educationalModalType
