import { useHasSavings } from '@kuvo/shared-hooks'
import { useTranslation } from 'react-i18next'
import { PROFILE_LIST_TYPE } from '../PROFILE_LIST_TYPE'
import type { ProfileItem } from './types'

/** The way to somebody's savings. Whoever has none sees no row; while nobody can say, a row asks again. */
export function useSavingsItems(way: ProfileItem): ProfileItem[] {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'savings-unknown' })
  const { hasSavings, isFailed, isAsking, askAgain } = useHasSavings()
  if (hasSavings) return [way]
  if (!isFailed) return []
  return [
    {
      name: 'savings-unknown',
      title: t('title'),
      description: t('ask-again'),
      loading: isAsking,
      list: PROFILE_LIST_TYPE.PRODUCTS,
      onPress: askAgain,
    },
  ]
}
