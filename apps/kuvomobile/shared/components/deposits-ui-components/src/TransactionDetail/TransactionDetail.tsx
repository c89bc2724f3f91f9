/*
 * Draws the parts of a movement's detail: a bordered group with a title, and two kinds of row that
 * put a label on the left and its value on the right. The rows share their layout styles, so a
 * change there moves both kinds.
 */
import { Touchable } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface GroupProps {
  title: string
  children?: ReactNode
}

function Group({ title, children }: GroupProps) {
  return (
    <View style={useStyles().group}>
      <Text.Title>{title}</Text.Title>
      {children}
    </View>
  )
}

interface ItemProps {
  label: string
  value: string
}

function Item({ label, value }: ItemProps) {
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <Text.Body variant="large" style={styles.label}>
        {label}
      </Text.Body>
      <Text.Title variant="body" align="right" style={styles.value}>
        {value}
      </Text.Title>
    </View>
  )
}

interface LinkProps extends ItemProps {
  /** The server's own rows have nothing to open. */
  onPress?: () => void
}

/**
 * The info icon is drawn either way. Only with `onPress` does it sit in a touchable, which gets a
 * spoken name made from the row's label, because an icon alone says nothing to a screen reader.
 */
function Link({ label, value, onPress }: LinkProps) {
  const { t } = useTranslation('deposits-ui-components')
  const styles = useStyles()
  const mark = <Icon name={IconName.Info} color="interactive" />
  return (
    <View style={styles.row}>
      <Text.Body variant="default" style={styles.label}>
        {label}
      </Text.Body>
      <View style={[styles.value, styles.marked]}>
        <Text.Title variant="body" align="right">
          {value}
        </Text.Title>
        {onPress ? (
          <Touchable aria-label={t('more-about', { subject: label })} onPress={onPress}>
            {mark}
          </Touchable>
        ) : (
          mark
        )}
      </View>
    </View>
  )
}

export const TransactionDetail = { Group, Item, Link }

/**
 * Label and value can both shrink, so long words wrap instead of pushing each other out of the
 * row. The value stops at 70% of the width, which leaves the label some space.
 */
const useStyles = makeStyles(({ uiKit: { spacing, borderRadius, colors } }) => ({
  group: {
    gap: spacing[4],
    padding: spacing[4],
    borderWidth: 1,
    borderRadius: borderRadius.xl,
    borderColor: colors.neutral[200],
    backgroundColor: colors.neutral[50],
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing[3] },
  label: { flexShrink: 1 },
  value: { flexShrink: 1, maxWidth: '70%' },
  marked: { flexDirection: 'row', alignItems: 'center', gap: spacing[2] },
}))
