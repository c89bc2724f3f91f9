import { FormScroll, KeyboardLayout } from '@kuvo/ui-components'
import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureModuleBillPaymentsRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { TopBar } from './TopBar'

interface TopUpPageProps {
  title: string
  /** False for what a step back would undo, or where nothing lies before. */
  hasBack?: boolean
  /** Out of the steps, to the hub. */
  hasClose?: boolean
  children: ReactNode
  /** What stays in reach, above the keyboard too. */
  footer?: ReactNode
}

/** A step of a top-up. */
export function TopUpPage({ title, hasBack = true, hasClose = true, children, footer }: TopUpPageProps) {
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  const close = () => navigation.navigate(Routes.TELEPHONY_HUB)
  return (
    <View style={styles.page}>
      <MorningWall />
      <KeyboardLayout style={styles.fill}>
        <SafeAreaView style={styles.fill}>
          <TopBar
            title={title}
            onBack={hasBack ? navigation.goBack : undefined}
            onClose={hasClose ? close : undefined}
          />
          <FormScroll style={styles.content}>{children}</FormScroll>
          {footer ? <View style={styles.footer}>{footer}</View> : null}
        </SafeAreaView>
      </KeyboardLayout>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  fill: { flex: 1 },
  content: { gap: theme.Spacing24, padding: theme.Spacing24 },
  footer: { gap: theme.Spacing12, paddingHorizontal: theme.Spacing24, paddingVertical: theme.Spacing16 },
}))
