import { IconName } from '@kuvo/ui-kit'

/** What a top seller stands for, with the keys of its texts. */
export const featureItemData = [
  {
    icon: IconName.Users,
    first: 'safe-purchase-first',
    second: 'safe-purchase-second',
    description: 'safe-purchase-description',
  },
  {
    icon: IconName.Medal,
    first: 'quality-top-first',
    second: 'quality-top-second',
    description: 'quality-top-description',
  },
  {
    icon: IconName.Package,
    first: 'punctuality-top-first',
    second: 'punctuality-top-second',
    description: 'punctuality-top-description',
  },
] as const
