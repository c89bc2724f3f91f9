/*
 * Draws a title and an update banner when the installed app is behind the store's, and nothing
 * otherwise. Which banner it is comes from useGetAppVersionData; a press hands on the update
 * address together with a snackbar callback.
 */
import { SystemBanner } from '@kuvo/ui-components'
import { snackbar, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { openURLExternally } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useGetAppVersionData } from './useGetAppVersionData'

/** Says that the store has a newer version, and leads there. */
export function VersionNotice() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'main' })
  const { currentBannerData, updateUrl } = useGetAppVersionData()
  const styles = useStyles()
  // Empty when the versions match, and also when the installed one is ahead, as 2.0 is of 1.9.
  if (!currentBannerData) return null
  const { title, ...banner } = currentBannerData
  const searchThere = () => snackbar({ description: t('store-unreachable') })
  return (
    <View style={styles.notice}>
      <Text.Title variant="section">{title}</Text.Title>
      <SystemBanner {...banner} handlePress={() => void openURLExternally(updateUrl, searchThere)} />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({ notice: { gap: theme.Spacing12 } }))
