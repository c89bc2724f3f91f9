import { NavbarBottomPadding } from '@kuvo/ui-components'
import { Avatar, Button, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View, type ViewProps } from 'react-native'
import { openResults } from './openResults'
import { StateContainer } from './ScreenContainer'
import { SquareBackButton } from './SquareBackButton'

/** A product that isn't there, or no longer. */
export function EmptyState(props: ViewProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details.empty-state' })
  const styles = useStyles()
  const navigation = useKuvoNavigation()
  return (
    <StateContainer>
      <View {...props} style={[styles.page, props.style]}>
        <View style={styles.header}>
          <SquareBackButton />
        </View>
        <View style={styles.message}>
          <Avatar.Icon icon={<Icon name="bag" size={32} color="interactive" />} style={styles.niche} />
          <Text.Title variant="section" role="heading" align="center">
            {t('title')}
          </Text.Title>
          <Text.Body align="center">{t('description')}</Text.Body>
        </View>
        <View style={styles.footer}>
          <Button.Primary isFullWidth onPress={() => openResults(navigation)}>
            {t('cta')}
          </Button.Primary>
        </View>
      </View>
      <NavbarBottomPadding />
    </StateContainer>
  )
}

const useStyles = makeStyles((theme) => ({
  niche: {
    width: 64,
    height: 68,
    marginBottom: theme.Spacing16,
    borderWidth: 0,
    borderRadius: theme.BorderRadiusRound16,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
  },
  page: { flex: 1 },
  header: {
    paddingVertical: theme.Spacing16,
    paddingHorizontal: theme.Spacing24,
    borderBottomWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
  },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: theme.Spacing8, padding: theme.Spacing24 },
  footer: { padding: theme.Spacing24 },
}))
