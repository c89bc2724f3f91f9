import { NavigationButton, Typography } from '@kuvo/ui-components-mobile-legacy'
import { Avatar } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { Pressable, View } from 'react-native'

interface HeaderMerchantProps {
  /** The logo's address, once it is known. */
  logoImage?: string
  onPress: () => void
  onPressLogo?: () => void
}

export function HeaderMerchant({ logoImage, onPress, onPressLogo }: HeaderMerchantProps) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'physical-store-screen' })
  const styles = useStyles()
  return (
    <View style={styles.header}>
      <NavigationButton icon="left" size="md" variant="subtle" aria-label={t('back')} onPress={onPress} />
      <View style={styles.row}>
        {logoImage ? (
          <Pressable disabled={!onPressLogo} onPress={onPressLogo}>
            <Avatar.Image size="md" source={{ uri: logoImage }} />
          </Pressable>
        ) : null}
        <Typography role="heading" variant="HeadlineLgDefault" color="ColorTextBaseStrong" style={styles.title}>
          {t('title')}
        </Typography>
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  header: { gap: theme.Spacing40, paddingTop: theme.Spacing8, paddingHorizontal: theme.Spacing16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing16, paddingHorizontal: theme.Spacing8 },
  title: { flexShrink: 1 },
}))
