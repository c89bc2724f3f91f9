/** The kinds of sections that a profile is made of. */
export const PROFILE_LIST_TYPE = {
  CONFIG: 'CONFIG',
  HELP: 'HELP',
  LEGAL: 'LEGAL',
  ACTIVITY: 'ACTIVITY',
  ACCOUNT: 'ACCOUNT',
  PRODUCTS: 'PRODUCTS',
  MARKETPLACE: 'MARKETPLACE',
} as const
export type PROFILE_LIST_TYPE = keyof typeof PROFILE_LIST_TYPE
