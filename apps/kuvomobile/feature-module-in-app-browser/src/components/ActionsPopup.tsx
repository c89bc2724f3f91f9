/*
 * Draws the small menu over the page that offers to open it in the phone's browser or to copy its
 * link. It does neither itself: the owner passes both actions in and decides when the menu is
 * mounted. The one state kept here is whether a copy has just succeeded, which swaps the icon and
 * text of the copy row for a moment. FOOTER_HEIGHT is shared with the footer, so that the card
 * stands clear of the bar.
 */
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { Icon } from '@kuvo/ui-kit'
import { ButtonSurface } from '@kuvo/ui-primitives'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface ActionsPopupProps {
  onClose: () => void
  /** Tells whether it worked. */
  onCopyLink: () => Promise<boolean>
  onOpenBrowser: () => void
}

/**
 * How long the copy row shows its success, in milliseconds.
 */
const COPIED_MS = 1500
/** Without the phone's own edge below it. */
export const FOOTER_HEIGHT = 56

export function ActionsPopup({ onClose, onCopyLink, onOpenBrowser }: ActionsPopupProps) {
  const { t } = useTranslation('feature-module-in-app-browser', { keyPrefix: 'actions-popup' })
  const styles = useStyles()
  const insets = useSafeAreaInsets()
  const [isCopied, setCopied] = useState(false)
  // Runs when isCopied changes. The cleanup stops the timer if the menu is closed before the 1500
  // ms are over. A second successful copy within that time leaves the state at true, so the first
  // timer runs on.
  useEffect(() => {
    if (!isCopied) return
    const timer = setTimeout(() => setCopied(false), COPIED_MS)
    return () => clearTimeout(timer)
  }, [isCopied])

  // A result of false leaves the row as it was, or puts it back if an earlier copy still shows as
  // done.
  async function copy() {
    setCopied(await onCopyLink())
  }

  // The invisible Pressable comes before the card, so it lies beneath it: a tap on the card
  // reaches the actions, a tap beside it closes the menu. The bottom margin adds up the footer, a
  // gap of 16 and the phone's own edge; with an edge of 34 that is 56 + 16 + 34 = 106.
  return (
    <View style={styles.layer}>
      <Pressable aria-hidden style={StyleSheet.absoluteFill} onPress={onClose} />
      <View style={[styles.card, { marginBottom: FOOTER_HEIGHT + 16 + insets.bottom }]}>
        <Action icon="square-out" text={t('open-in-browser')} onPress={onOpenBrowser} />
        <Action
          icon={isCopied ? 'check-sm' : 'copy'}
          text={t(isCopied ? 'link-copied' : 'copy-link')}
          onPress={() => void copy()}
        />
      </View>
    </View>
  )
}

/**
 * The visible text is also the accessibility label, so a screen reader gets the changed wording
 * after a copy too.
 */
function Action({ icon, text, onPress }: { icon: string; text: string; onPress: () => void }) {
  const styles = useStyles()
  return (
    <ButtonSurface accessibilityLabel={text} onPress={onPress} style={styles.row} contentStyle={styles.action}>
      <Icon name={icon} size={16} />
      <Typography variant="BodySmDefault" color="ColorTextBaseDefault">
        {text}
      </Typography>
    </ButtonSurface>
  )
}

/**
 * The layer's zIndex of 2 puts it above the footer bar, which has 1. The card's general margin
 * gives way at the bottom to the marginBottom set where it is rendered.
 */
const useStyles = makeStyles((theme) => ({
  layer: { ...StyleSheet.absoluteFill, zIndex: 2, justifyContent: 'flex-end', alignItems: 'flex-end' },
  card: {
    margin: theme.Spacing16,
    padding: theme.Spacing8,
    borderRadius: 16,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.raised,
  },
  row: { alignItems: 'flex-start' },
  action: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8, padding: theme.Spacing12 },
}))
