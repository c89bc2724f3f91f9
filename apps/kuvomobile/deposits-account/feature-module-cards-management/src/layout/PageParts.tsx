import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'

export const PageBody = ({ children }: { children: ReactNode }) => (
  <ScrollView {...scrollByKeyboard} keyboardShouldPersistTaps="handled" contentContainerStyle={useStyles().body}>
    {children}
  </ScrollView>
)

export const PageFooter = ({ children }: { children: ReactNode }) => <View style={useStyles().footer}>{children}</View>

const useStyles = makeStyles((theme) => ({
  body: { flexGrow: 1, gap: theme.Spacing24, padding: theme.Spacing24 },
  footer: { gap: theme.Spacing12, paddingHorizontal: theme.Spacing24, paddingBottom: theme.Spacing16 },
}))
