import type { IconName } from '@kuvo/ui-icons'
import { borderRadius, resolveColor, spacing, toNonBreakingSpaces, useTheme } from '@kuvo/ui-theme'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { Icon } from '../icon/Icon'
import { Text } from '../text/Text'

export const tagTypes = ['neutral', 'info', 'success', 'warning', 'danger', 'brand', 'other'] as const
export type TagType = (typeof tagTypes)[number]

export const TAG_COLOR = {
  neutral: 'neutral',
  info: 'aqua',
  success: 'green',
  warning: 'yellow',
  danger: 'red',
  brand: 'kuvo',
  other: 'neutral',
} as const satisfies Record<TagType, string>

const paletteOf = (type: string) => (Object.hasOwn(TAG_COLOR, type) ? TAG_COLOR[type as TagType] : 'neutral')

interface TagColors {
  type?: TagType | (string & {})
  backgroundColor?: string
  borderColor?: string
}

export function TagStyled({ type = 'neutral', backgroundColor, borderColor, style, ...rest }: TagColors & ViewProps) {
  const { uiKit } = useTheme()
  const palette = uiKit.colors[paletteOf(type)]
  const fill = { backgroundColor: backgroundColor ?? palette[100], borderColor: borderColor ?? palette[200] }
  return <View {...rest} style={[styles.pill, fill, style]} />
}

export interface TagProps extends TagColors, ViewProps {
  label?: string
  icon?: IconName | (string & {})
  textColor?: string
}

export function Tag({ label, icon, textColor, type = 'neutral', ...rest }: TagProps) {
  const { uiKit } = useTheme()
  const color = textColor ?? resolveColor(uiKit, paletteOf(type), '700')
  return (
    <TagStyled type={type} {...rest}>
      {icon ? <Icon name={icon} size={16} rawColor={color} /> : null}
      {label ? (
        <Text.Title variant="group" numberOfLines={1} style={[styles.label, { color }]}>
          {toNonBreakingSpaces(label)}
        </Text.Title>
      ) : null}
    </TagStyled>
  )
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: spacing[5],
    minHeight: spacing[5],
    maxHeight: spacing[5],
    paddingHorizontal: spacing[1],
    gap: spacing[1],
    borderRadius: borderRadius.default,
    borderWidth: 1,
    borderStyle: 'solid',
  },
  label: { lineHeight: 18 },
})
