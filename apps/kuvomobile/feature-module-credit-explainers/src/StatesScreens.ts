/** For analytics: which explanation somebody was reading. */
export const StatesScreens = {
  CUPO_DETAIL: 'CUPO_DETAIL',
  ZUVERI_DETAIL: 'ZUVERI_DETAIL',
  FLEX_DETAIL: 'FLEX_DETAIL',
} as const
export type StatesScreens = keyof typeof StatesScreens
