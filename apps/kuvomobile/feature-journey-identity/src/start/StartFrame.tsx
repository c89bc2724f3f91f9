import { BottomPanel } from '@kuvo/ui-components'
import { LandscapePicture, LogoSymbol } from '@kuvo/ui-icons'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { colors, makeStyles } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import { StatusBar } from 'expo-status-bar'
import { type ReactNode, use } from 'react'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

interface StartFrameProps {
  /** Under the logo. */
  top?: ReactNode
  /** Over the dark foot of the landscape. */
  children?: ReactNode
  /** The ways in. */
  actions?: ReactNode
}

/** The sunrise that greets everybody, with the ways in at its foot. */
export function StartFrame({ top, children, actions }: StartFrameProps) {
  const styles = useStyles()
  const { width, height } = useWindowDimensions()
  const insetTop = use(SafeAreaInsetsContext)?.top ?? 0
  const scale = Math.min(width, WIDEST) / DRAWN_WIDTH
  return (
    <View style={styles.page}>
      <StatusBar style="light" />
      <ScrollView {...scrollByKeyboard} bounces={false} contentContainerStyle={styles.content}>
        <View style={styles.sky}>
          <View style={[styles.brand, { paddingTop: insetTop + 24 }]}>
            {height > SHORT && <LogoSymbol testID="logo-image" isInverted width={60} />}
            {top}
          </View>
        </View>
        <View>
          <LandscapePicture height={DRAWN_HEIGHT * scale} style={[styles.landscape, { top: -HORIZON * scale }]} />
          <LinearGradient colors={[colors.kuvo[950], colors.neutral[950]]} style={styles.ground}>
            {children}
          </LinearGradient>
        </View>
      </ScrollView>
      {actions ? <BottomPanel style={styles.panel}>{actions}</BottomPanel> : null}
    </View>
  )
}

const DRAWN_WIDTH = 390
const DRAWN_HEIGHT = 460
/** Where the drawing’s dark ground begins. */
const HORIZON = 232
const WIDEST = 520
/** On a small phone the sun has the sky to itself. */
const SHORT = 640

const useStyles = makeStyles(({ uiKit: { borderRadius }, ...theme }) => ({
  page: { flex: 1, backgroundColor: colors.kuvo[700] },
  content: { flexGrow: 1 },
  sky: { flex: 1, minHeight: 112, zIndex: 1 },
  brand: { alignItems: 'center', gap: theme.Spacing32 },
  landscape: { position: 'absolute', left: 0, right: 0 },
  ground: { gap: theme.Spacing8, paddingHorizontal: theme.Spacing16, paddingTop: theme.Spacing12, paddingBottom: 64 },
  panel: { paddingHorizontal: theme.Spacing16, marginTop: -borderRadius['2xl'] },
}))
