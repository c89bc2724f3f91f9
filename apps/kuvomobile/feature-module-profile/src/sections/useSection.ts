import { useTranslation } from 'react-i18next'
import type { PROFILE_LIST_TYPE } from '../PROFILE_LIST_TYPE'
import type { ProfileItem, ProfileSection } from './types'

const nothing = () => {}

/** For building a section: its own words and those of its rows stand together under `keyPrefix`. */
export function useSection(type: PROFILE_LIST_TYPE, keyPrefix: string) {
  const { t } = useTranslation('feature-module-profile', { keyPrefix })
  return {
    /** A row without an action tells something, and doesn't look like a button. */
    item: (name: string, onPress?: () => void, key = name): ProfileItem => ({
      name,
      ...(t(key, { returnObjects: true }) as Pick<ProfileItem, 'title' | 'description'>),
      list: type,
      onPress: onPress ?? nothing,
      isNote: !onPress,
    }),
    section: (...list: ProfileItem[]): ProfileSection => ({ name: t('title'), type, list }),
  }
}
