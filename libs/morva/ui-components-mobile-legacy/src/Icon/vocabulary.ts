import { enumerationOf } from '../foundations/enumerationOf'

export const IconSize = { XS: 'xs', SM: 'sm', MD: 'md', LG: 'lg' } as const
export type IconSize = (typeof IconSize)[keyof typeof IconSize]

export const IconColor = enumerationOf([
  'ColorIconBaseDefault',
  'ColorIconBaseStrong',
  'ColorIconBaseWeak',
  'ColorIconBaseWeakest',
  'ColorIconInvertDefault',
  'ColorIconPrimaryDefault',
  'ColorIconPrimaryStrong',
  'ColorIconNewDefault',
  'ColorIconSuccessDefault',
  'ColorIconInfoDefault',
  'ColorIconWarningDefault',
  'ColorIconDangerDefault',
])
export type IconColor = keyof typeof IconColor
