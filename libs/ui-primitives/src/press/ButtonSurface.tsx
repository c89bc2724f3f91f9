import type { ComponentProps, ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { chosenState } from './chosen'
import { labelOf } from './labelOf'
import { TouchArea } from './TouchArea'

export interface ButtonSurfaceProps extends Omit<ComponentProps<typeof Pressable>, 'children' | 'style' | 'disabled'> {
  /** The text or icon that says what the button does; screen readers hear it while the button loads, too. */
  label?: ReactNode
  fill?: string
  /** The fill while pressed. */
  underlayColor?: string
  /** The content's opacity at rest. */
  contentOpacity?: number
  /** The content's opacity while pressed. */
  activeOpacity?: number
  /** Shown in place of the content while loading. */
  loader?: ReactNode
  isLoading?: boolean
  disabled?: boolean
  isFullWidth?: boolean
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  children: ReactNode | ((isPressed: boolean) => ReactNode)
}

/** What push buttons have in common; each family brings its sizes, colours and label. */
export function ButtonSurface({
  label,
  fill,
  underlayColor = fill,
  contentOpacity = 1,
  activeOpacity = contentOpacity,
  loader,
  isLoading = false,
  disabled = false,
  isFullWidth = false,
  style,
  contentStyle = styles.row,
  children,
  ...rest
}: ButtonSurfaceProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={labelOf(label)}
      aria-busy={isLoading}
      {...rest}
      {...chosenState(rest)}
      disabled={disabled || isLoading}
      style={({ pressed }) => [
        styles.surface,
        isFullWidth && styles.fullWidth,
        { backgroundColor: pressed ? underlayColor : fill },
        style,
      ]}
    >
      {({ pressed }) => (
        <>
          <TouchArea />
          <View
            aria-hidden={isLoading}
            style={[
              styles.content,
              contentStyle,
              { opacity: pressed ? activeOpacity : contentOpacity },
              isLoading && styles.hidden,
            ]}
          >
            {typeof children === 'function' ? children(pressed) : children}
          </View>
          {isLoading && <View style={styles.loader}>{loader}</View>}
        </>
      )}
    </Pressable>
  )
}

/** A button's icon, label and icon side by side. */
export const buttonRow = (gap: number) =>
  ({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap }) as const

const styles = StyleSheet.create({
  surface: { maxWidth: '100%', alignItems: 'center', justifyContent: 'center' },
  fullWidth: { width: '100%' },
  content: { maxWidth: '100%' },
  row: buttonRow(8),
  // The label keeps its room, so that the button doesn't change its width.
  hidden: { opacity: 0 },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
