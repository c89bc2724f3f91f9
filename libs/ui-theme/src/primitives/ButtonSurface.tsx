import type { ComponentProps, ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { TouchArea } from './TouchArea'

export interface ButtonSurfaceProps extends Omit<ComponentProps<typeof Pressable>, 'children' | 'style' | 'disabled'> {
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
  children: ReactNode | ((isPressed: boolean) => ReactNode)
}

/** What push buttons have in common; each family brings its sizes, colours and label. */
export function ButtonSurface({
  fill,
  underlayColor = fill,
  contentOpacity = 1,
  activeOpacity = contentOpacity,
  loader,
  isLoading = false,
  disabled = false,
  isFullWidth = false,
  style,
  children,
  ...rest
}: ButtonSurfaceProps) {
  return (
    <Pressable
      role="button"
      aria-busy={isLoading}
      {...rest}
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
            style={[styles.content, { opacity: pressed ? activeOpacity : contentOpacity }, isLoading && styles.hidden]}
          >
            {typeof children === 'function' ? children(pressed) : children}
          </View>
          {isLoading && <View style={styles.loader}>{loader}</View>}
        </>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  surface: { alignItems: 'center', justifyContent: 'center' },
  fullWidth: { width: '100%' },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, maxWidth: '100%' },
  // The label keeps its room, so that the button doesn't change its width.
  hidden: { opacity: 0 },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
