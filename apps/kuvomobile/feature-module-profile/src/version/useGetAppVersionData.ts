/*
 * Reads the version data from the shared store, compares installed with store version, and picks
 * the banner that fits. VersionNotice draws that banner, while VersionLine takes only the version
 * texts from the same result.
 */
import type { SharedState } from '@kuvo/shared-state'
import { AvatarColorScheme, IconName } from '@kuvo/ui-components-mobile-legacy'
import { useTranslation } from 'react-i18next'
import { useSelector } from 'react-redux'
import { checkVersionStatus } from './checkVersionStatus'

/** The installed version beside the store's, and what to say about it. */
export function useGetAppVersionData() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'main' })
  const { appVersion } = useSelector(({ main }: SharedState) => main)
  const { appVersionUser, lastStoreAppVersion, updateUrl, codePushVersion } = appVersion
  // Without a store version the comparison falls back to the installed one, so the status is
  // "current" and no banner comes up.
  const versionStatus = checkVersionStatus({ userVersion: appVersionUser, storeVersion: lastStoreAppVersion })

  const common = { buttonText: t('update'), iconName: IconName.Download }
  // The keys must be the names of the statuses that have a banner, since the status itself is the
  // index below.
  const bannersData = {
    oneBehind: {
      title: t('update-app'),
      description: t('update-app-description')
        .replace('{version_nueva}', lastStoreAppVersion)
        .replace('{version_actual}', appVersionUser),
      avatarColorScheme: AvatarColorScheme.WARNING,
      ...common,
    },
    twoOrMoreBehind: {
      title: t('almost-deprecated-version'),
      description: t('almost-deprecated-version-description'),
      avatarColorScheme: AvatarColorScheme.DANGER,
      ...common,
    },
  }
  // An undefined status means that the installed app is ahead of the store, which calls for no
  // banner either.
  const currentBannerData = versionStatus && versionStatus !== 'current' ? bannersData[versionStatus] : undefined
  return {
    versionStatus,
    bannersData,
    currentBannerData,
    appVersionUser,
    lastStoreAppVersion,
    updateUrl,
    codePushVersion,
  }
}
