import { FormScroll, KeyboardRoom, NavigationHeader, ProgressBar, WithDismissKeyboardView } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CARD_CREATION_SCREENS } from './CARD_CREATION_SCREENS'
import { useOpenCards } from './useOpenCards'

const SCREEN_EDGE = 38
const KEYBOARD_GAP = 16

interface HeaderProps {
  /** The route's name. */
  screen: string
  navigation: { goBack: () => void }
}

/** A step's title, its ways out, and how far it is on its road. Screens without an entry stay clear of the status bar only. */
function Header({ screen, navigation }: HeaderProps) {
  const { t } = useTranslation('feature-module-cards-management', { keyPrefix: 'cards-management.screens' })
  const { top } = useSafeAreaInsets()
  const openCards = useOpenCards()
  const entry = CARD_CREATION_SCREENS[screen]
  return (
    <View style={{ paddingTop: top }}>
      {entry && (
        <NavigationHeader
          title={t(`${entry.name}.header.title`, '')}
          handleBack={() => navigation.goBack()}
          handleClose={openCards}
        />
      )}
      {entry?.progress ? <ProgressBar percentage={entry.progress} /> : null}
    </View>
  )
}

/** What scrolls. A field that is written in stays in sight. */
function Body({ style, ...rest }: ComponentProps<typeof FormScroll>) {
  return <FormScroll {...rest} style={[useStyles().body, style]} />
}

/** What to do next, one above the other. */
const Footer = ({ children }: { children: ReactNode }) => (
  <KeyboardRoom most={KEYBOARD_GAP} style={useStyles().footer}>
    {children}
  </KeyboardRoom>
)

/** Its lower end stays above the keyboard. */
function Wrapper({ children, style, ...rest }: ComponentProps<typeof View>) {
  const { bottom } = useSafeAreaInsets()
  const styles = useStyles()
  return (
    <WithDismissKeyboardView style={styles.fill}>
      <KeyboardRoom least={Math.max(bottom, SCREEN_EDGE)} style={styles.fill}>
        <View {...rest} style={[styles.fill, style]}>
          {children}
        </View>
      </KeyboardRoom>
    </WithDismissKeyboardView>
  )
}

/** The frame of each step towards a new or an active card. */
export const Layout = { Header, Body, Footer, Wrapper }

const useStyles = makeStyles((theme) => ({
  fill: { flex: 1 },
  body: {
    gap: theme.Spacing24,
    paddingHorizontal: theme.Spacing24,
    paddingTop: theme.Spacing24,
    paddingBottom: theme.Spacing24,
  },
  footer: { gap: theme.Spacing12, paddingTop: theme.Spacing16, paddingHorizontal: theme.Spacing24 },
}))
