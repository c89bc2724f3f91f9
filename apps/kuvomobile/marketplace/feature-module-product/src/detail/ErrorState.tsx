import { NavbarBottomPadding } from '@kuvo/ui-components'
import { Avatar, Button, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { StateContainer } from './ScreenContainer'
import { SquareBackButton } from './SquareBackButton'

/** A product that couldn't be read. */
export function ErrorState({ onCtaPress }: { onCtaPress: () => void }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details.error-state' })
  const styles = useStyles()
  return (
    <StateContainer>
      <View style={styles.page}>
        <SquareBackButton />
        <View style={styles.message}>
          <Avatar.Icon size="md" color="danger" icon={<Icon name="warning" color="contrast" />} style={styles.avatar} />
          <Text.Title variant="section" role="heading">
            {t('title')}
          </Text.Title>
          <Text.Body>{t('description')}</Text.Body>
        </View>
        <Button.Primary isFullWidth onPress={() => onCtaPress()}>
          {t('cta')}
        </Button.Primary>
      </View>
      <NavbarBottomPadding />
    </StateContainer>
  )
}

const useStyles = makeStyles((theme) => ({
  avatar: {
    marginBottom: theme.Spacing16,
    borderWidth: 0,
    borderRadius: theme.BorderRadiusRound12,
    backgroundColor: theme.uiKit.colors.red[700],
  },
  page: { flex: 1, padding: theme.Spacing24 },
  message: { flex: 1, gap: theme.Spacing8, marginTop: theme.Spacing32 },
}))
