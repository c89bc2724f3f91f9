/*
 * Lays out a status: an optional mark, a title and a subtitle in a scrolling area, with the
 * children in a footer beneath it. The footer is outside the ScrollView, so it stays in place
 * while long words scroll.
 */
import { Text } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { IdvGeneralFeedbackLayout } from '../components'

interface StatusScreenProps {
  /** Stands above the words. */
  mark?: ReactNode
  title: string
  subtitle: string
  /** At the foot. */
  children: ReactNode
}

/** How the verification stands, in a few words. */
export function StatusScreen({ mark, title, subtitle, children }: StatusScreenProps) {
  const styles = useStyles()
  return (
    <IdvGeneralFeedbackLayout>
      <ScrollView {...scrollByKeyboard} style={styles.scroll} contentContainerStyle={styles.body}>
        {mark}
        <Text.Display variant="large" role="heading" align="center" intensity="strong">
          {title}
        </Text.Display>
        <Text.Body variant="large" align="center" color="neutral">
          {subtitle}
        </Text.Body>
      </ScrollView>
      <View style={styles.footer}>{children}</View>
    </IdvGeneralFeedbackLayout>
  )
}

/**
 * With flexGrow the content is at least as tall as the scroll area, so short words sit in the
 * middle, while longer ones still grow past it and scroll.
 */
const useStyles = makeStyles((theme) => ({
  scroll: { flex: 1, width: '100%' },
  body: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing16,
    paddingVertical: theme.Spacing24,
  },
  footer: { width: '100%', gap: theme.Spacing12 },
}))
