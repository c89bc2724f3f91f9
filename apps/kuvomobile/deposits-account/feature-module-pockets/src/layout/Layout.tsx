import { FormScroll, KeyboardLayout } from '@kuvo/ui-components'
import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { useHeaderHeight } from '@react-navigation/elements'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Header } from './Header'

interface BoxProps {
  children: ReactNode
}

/** A step: what it asks scrolls, and stays clear of the keyboard. */
function Wrapper({ children, testID }: BoxProps & { testID?: string }) {
  const styles = useStyles()
  const paddingTop = Math.max(useHeaderHeight(), useSafeAreaInsets().top)
  return (
    <KeyboardLayout style={styles.page}>
      <MorningWall />
      <View style={[styles.fill, { paddingTop }]}>
        <FormScroll testID={testID} style={styles.column}>
          {children}
        </FormScroll>
      </View>
    </KeyboardLayout>
  )
}

const Content = ({ children }: BoxProps) => <View style={useStyles().content}>{children}</View>

const Footer = ({ children }: BoxProps) => <View style={useStyles().footer}>{children}</View>

export const Layout = { Header, Wrapper, Content, Footer }

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  fill: { flex: 1 },
  column: { paddingHorizontal: theme.Spacing16 },
  content: { flexGrow: 1 },
  footer: { gap: theme.Spacing16, paddingTop: theme.Spacing16, marginBottom: theme.Spacing56 },
}))
