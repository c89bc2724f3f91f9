/*
 * Fills the results area with a warning and a full-width button that runs the caller's `refetch`;
 * the wording comes in already translated.
 */
import { NavbarBottomPadding } from '@kuvo/ui-components'
import { Button } from '@kuvo/ui-kit'
import type { ScrollViewProps } from 'react-native'
import { Frame, Message } from './Message'

interface SearchFailedProps extends ScrollViewProps {
  title: string
  description: string
  cta: string
  /**
   * Its return value is dropped, so progress and outcome must reach the screen through the caller.
   */
  refetch: () => unknown
}

/** In the results’ place when they couldn’t be read. */
export const SearchFailed = ({ title, description, cta, refetch, ...rest }: SearchFailedProps) => (
  <Frame role="alert" {...rest}>
    <Message icon="warning" isDanger title={title} description={description} />
    <Button.Primary isFullWidth onPress={() => void refetch()}>
      {cta}
    </Button.Primary>
    <NavbarBottomPadding />
  </Frame>
)
