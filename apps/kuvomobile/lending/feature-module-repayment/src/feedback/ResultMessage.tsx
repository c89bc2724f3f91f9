import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { Avatar, type AvatarColor, Icon } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'

interface ResultMessageProps {
  color: Extract<AvatarColor, 'primary' | 'success' | 'warning' | 'danger'>
  icon: string
  title: string
  message: string
  /** The exit first, then the main button. */
  actions: ReactNode
}

const inks = { primary: 'kuvo', success: 'green', warning: 'yellow', danger: 'red' } as const

export const ResultIcon = ({ color, icon }: Pick<ResultMessageProps, 'color' | 'icon'>) => (
  <Avatar.Icon icon={<Icon name={icon} color={inks[color]} intensity="700" />} color={color} size="md" />
)

/** A page that says how something ended, and leads on. */
export function ResultMessage({ color, icon, title, message, actions }: ResultMessageProps) {
  const styles = useStyles()
  return (
    <View style={styles.page}>
      <ScrollView {...scrollByKeyboard} contentContainerStyle={styles.body}>
        <ResultIcon color={color} icon={icon} />
        <Typography variant="HeadlineLgStrong" color="ColorTextBaseStrong">
          {title}
        </Typography>
        <Typography variant="BodySmDefault" color="ColorTextBaseDefault">
          {message}
        </Typography>
      </ScrollView>
      <View style={styles.footer}>{actions}</View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1 },
  body: { flexGrow: 1, justifyContent: 'center', gap: theme.Spacing12, padding: theme.Spacing24 },
  footer: { gap: theme.Spacing12, paddingHorizontal: theme.Spacing24, paddingBottom: theme.Spacing16 },
}))
