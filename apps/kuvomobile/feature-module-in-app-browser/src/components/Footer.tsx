/*
 * Shows the bar below the page, with a button to go back and one that opens the menu of further
 * actions. The footer owns whether that menu is open, and gives it the actions bound to the
 * current url. Opening the phone's browser closes the menu, while copying leaves it open so that
 * the menu can show the result.
 */
import { useCopy } from '@kuvo/ui-components'
import { Icon } from '@kuvo/ui-kit'
import { ButtonSurface } from '@kuvo/ui-primitives'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { openURLExternally } from '@kuvo/utils'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { ActionsPopup, FOOTER_HEIGHT } from './ActionsPopup'

interface FooterProps {
  url: string
  /** To the page before this one; not given while there is none. */
  onBack?: () => void
}

/** What one can do with the page that is shown. */
export function Footer({ url, onBack }: FooterProps) {
  const { t } = useTranslation('feature-module-in-app-browser')
  // The function that it returns resolves to whether the copy worked, which ActionsPopup needs to
  // choose between its two wordings.
  const copy = useCopy()
  const styles = useStyles()
  const [isOpen, setOpen] = useState(false)

  // Closes the menu first, so that it isn't still open when the person comes back to the app.
  // Nothing waits for the phone's browser to open.
  function openBrowser() {
    setOpen(false)
    void openURLExternally(url)
  }

  // The text for a refused copy is handed over here, since the menu itself just keeps its usual
  // wording then. It is shown at the top, away from the menu and the bar.
  const copyLink = () => copy(url, { refused: t('not-copied'), position: 'top' })

  // Without onBack the button stays in its place, disabled and with a weaker icon, so the row
  // doesn't shift when the first page back becomes available. The second button toggles the menu,
  // and aria-expanded follows the same state.
  return (
    <>
      {isOpen && <ActionsPopup onClose={() => setOpen(false)} onCopyLink={copyLink} onOpenBrowser={openBrowser} />}
      <SafeAreaView edges={['bottom']} style={styles.bar}>
        <View style={styles.row}>
          <ButtonSurface accessibilityLabel={t('back')} disabled={!onBack} onPress={onBack} style={styles.button}>
            <Icon name="left" intensity={onBack ? 'default' : 'weak'} />
          </ButtonSurface>
          <ButtonSurface
            accessibilityLabel={t('more')}
            aria-expanded={isOpen}
            onPress={() => setOpen(!isOpen)}
            style={[styles.button, isOpen && styles.selected]}
          >
            <Icon name="dots-three" />
          </ButtonSurface>
        </View>
      </SafeAreaView>
    </>
  )
}

/**
 * The row alone has FOOTER_HEIGHT; the SafeAreaView adds the phone's bottom edge outside it.
 * ActionsPopup relies on this split when it adds insets.bottom to the height.
 */
const useStyles = makeStyles((theme) => ({
  bar: { zIndex: 1, backgroundColor: theme.ColorBackgroundBaseDefault, boxShadow: elevation.sheet },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    height: FOOTER_HEIGHT,
    paddingHorizontal: theme.Spacing16,
  },
  button: { padding: theme.Spacing8, borderRadius: 12, backgroundColor: theme.ColorBackgroundBaseDefault },
  selected: { backgroundColor: theme.ColorBackgroundBaseStronger },
}))
