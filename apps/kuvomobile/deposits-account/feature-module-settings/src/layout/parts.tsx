import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

/** The frame of the legal pages: the page brings its own header. */
export function LegalDocumentsLayout({ children, style, ...rest }: ComponentProps<typeof View>) {
  return (
    <View {...rest} style={[useStyles().page, style]}>
      <SafeAreaView edges={['top']} />
      {children}
    </View>
  )
}

/** The upper half of a page that tells how something stands. */
export function Body({ children }: { children: ReactNode }) {
  const styles = useStyles()
  return (
    <ScrollView {...scrollByKeyboard} style={styles.fill} contentContainerStyle={styles.body}>
      {children}
    </ScrollView>
  )
}

/** The lower half: what to do next. */
export function Footer({ children }: { children: ReactNode }) {
  const styles = useStyles()
  return (
    <View style={styles.footer}>
      <SafeAreaView edges={['bottom']} style={styles.buttons}>
        {children}
      </SafeAreaView>
    </View>
  )
}

const useStyles = makeStyles(({ color, spacing, uiKit }) => ({
  page: { flex: 1, backgroundColor: color.background.neutral.default },
  fill: { flex: 1 },
  body: { padding: uiKit.spacing[4] },
  footer: { gap: uiKit.spacing[4], padding: uiKit.spacing[4] },
  buttons: { gap: spacing[12] },
}))
