/*
 * Draws a header with a title between an optional back button and an optional close button. Props
 * that it doesn't know go on to the header's root, and the callbacks are called without the press
 * event.
 */
import { Header, NavigationButton } from '@kuvo/ui-components-mobile-legacy'
import { Text } from '@kuvo/ui-kit'
import type { ComponentProps } from 'react'

interface NavigationHeaderProps extends ComponentProps<typeof Header.Root> {
  title?: string
  /** Shows the button that calls it. */
  handleBack?: () => void
  handleClose?: () => void
  size?: ComponentProps<typeof NavigationButton>['size']
}

/** Takes no place when there is neither a title nor a way out. */
export function NavigationHeader({ title, handleBack, handleClose, size = 'md', ...rest }: NavigationHeaderProps) {
  // An empty title counts as none. The root's own props don't keep the header alive: with only a
  // `style`, it still draws nothing.
  if (!title && !handleBack && !handleClose) return null
  // Shared by both buttons, so that they always look alike.
  const button = { size, colorScheme: 'primary', variant: 'subtle' } as const
  return (
    <Header.Root {...rest}>
      <Header.LeftContent>
        {handleBack && <NavigationButton icon="left" {...button} onPress={() => handleBack()} />}
      </Header.LeftContent>
      <Header.MainContent>
        {title ? (
          <Text.Title variant="body" accessibilityRole="header" align="center">
            {title}
          </Text.Title>
        ) : null}
      </Header.MainContent>
      <Header.RightContent>
        {handleClose && <NavigationButton icon="close" {...button} onPress={() => handleClose()} />}
      </Header.RightContent>
    </Header.Root>
  )
}
