/*
 * Stacks header, content and footer into one full-height column, inside wrappers for the keyboard,
 * its dismissal and the safe area. The same parts serve both modes: fixed in place, or all within
 * one scroll. A screen that brings its own scroll, as FormStage does, leaves withScrollView off so
 * that its footer stays put.
 */
import { AuthLayoutStyles, FormScroll, KeyboardRoom, WithDismissKeyboardView } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { ConnectionNotice } from '../waiting/ConnectionNotice'

const SCREEN_EDGE = 22
const KEYBOARD_GAP = 16

interface ScreenLayoutProps {
  header?: ReactNode
  children?: ReactNode
  footer?: ReactNode
  isVerticalAlign?: boolean
  /** All of it scrolls, also the footer, which else stays in reach. */
  withScrollView?: boolean
  testID?: string
}

/** The frame of every stage: the footer rides above the keyboard. */
export function ScreenLayout({
  header,
  children,
  footer,
  isVerticalAlign = true,
  withScrollView = false,
  testID,
}: ScreenLayoutProps) {
  const styles = useStyles()
  // The footer area is drawn even when no footer is passed, because the connection notice lives
  // there.
  const parts = (
    <>
      {header && <View style={styles.header}>{header}</View>}
      <View style={[styles.content, isVerticalAlign && styles.centred]}>{children}</View>
      <View style={styles.footer}>
        <ConnectionNotice />
        {footer}
      </View>
    </>
  )
  return (
    <AuthLayoutStyles.ContainerNoPaddingBottom>
      <WithDismissKeyboardView style={styles.fill}>
        <KeyboardRoom least={SCREEN_EDGE} style={styles.fill}>
          <AuthLayoutStyles.SafeArea />
          <View testID={testID} style={styles.fill}>
            {withScrollView ? <FormScroll style={styles.spread}>{parts}</FormScroll> : parts}
          </View>
        </KeyboardRoom>
      </WithDismissKeyboardView>
    </AuthLayoutStyles.ContainerNoPaddingBottom>
  )
}

/**
 * The content takes the free height and so pushes the footer to the bottom; it may also shrink,
 * which lets a long body scroll inside it instead of pushing the footer off the screen.
 */
const useStyles = makeStyles((theme) => ({
  fill: { flex: 1 },
  spread: { justifyContent: 'space-between' },
  header: { width: '100%', paddingTop: theme.Spacing16 },
  content: { flexGrow: 1, flexShrink: 1, paddingHorizontal: theme.Spacing16 },
  centred: { justifyContent: 'center' },
  footer: {
    width: '100%',
    gap: theme.Spacing12,
    paddingTop: theme.Spacing12,
    paddingHorizontal: theme.Spacing16,
    paddingBottom: KEYBOARD_GAP,
  },
}))
