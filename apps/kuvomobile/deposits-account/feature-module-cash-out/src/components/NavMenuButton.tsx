import { Touchable, type TouchableProps } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface NavMenuButtonProps extends Omit<TouchableProps, 'children' | 'onPress'> {
  title: string
  description?: string
  leftContent?: ReactNode
  /** Without it the row is only read. */
  onPress?: () => void
}

/** A row that leads on. */
export function NavMenuButton({ title, description, leftContent, onPress, style, ...rest }: NavMenuButtonProps) {
  const styles = useStyles()
  const content = (
    <>
      {leftContent}
      <View style={styles.texts}>
        <Text.Title variant="body" intensity="strong">
          {title}
        </Text.Title>
        {description ? (
          <Text.Body variant="large" intensity="weak">
            {description}
          </Text.Body>
        ) : null}
      </View>
    </>
  )
  if (!onPress) return <View style={styles.row}>{content}</View>
  return (
    <Touchable {...rest} onPress={onPress} style={[styles.row, style]}>
      {content}
      <Icon name="chevron-right" size={24} color="neutral" />
    </Touchable>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing[4] },
  texts: { flex: 1 },
}))
