/*
 * Draws a message in the middle of the page and a full-width button below it. The caller picks the
 * wording by a state name and supplies what the button does, so nothing here knows why the line
 * was closed.
 */
import { NavbarBottomPadding } from '@kuvo/ui-components'
import { Avatar } from '@kuvo/ui-components-mobile-legacy'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** The credit line is gone and nothing is owed: says so on the whole page, with one way on. */
export function ClosedLine({ state, onPress }: { state: string; onPress: () => void }) {
  // The state becomes part of the translation path: 'canceled' reads title, message and cta-text
  // under balance-screen.state.canceled, so a new state needs those three texts.
  const { t } = useTranslation('feature-module-lending', { keyPrefix: `balance-screen.state.${state}` })
  const styles = useStyles()
  return (
    <View style={styles.page}>
      <View style={styles.message}>
        <Avatar icon="info" rounded={8} colorScheme="primary" size="md" variant="filled" />
        <Text.Title variant="screen" style={styles.title}>
          {t('title')}
        </Text.Title>
        <Text.Body variant="large" intensity="600">
          {t('message')}
        </Text.Body>
      </View>
      <Button.Primary isFullWidth onPress={onPress}>
        {t('cta-text')}
      </Button.Primary>
      <NavbarBottomPadding />
    </View>
  )
}

/**
 * The message grows into the free height, which centres it and pushes the button to the bottom.
 * This needs a parent that grows too, as the scroll content in Credits does.
 */
const useStyles = makeStyles((theme) => ({
  page: { flexGrow: 1 },
  message: { flexGrow: 1, justifyContent: 'center', gap: theme.Spacing8 },
  title: { marginTop: theme.Spacing16 },
}))
