import { Text } from '@kuvo/ui-kit'

interface RedirectCountdownProps {
  /** Ends with a blank where one belongs before the countdown. */
  message: string
  countdown: string | number
}

export const RedirectCountdown = ({ message, countdown }: RedirectCountdownProps) => (
  <Text.Legal align="center" intensity="600">
    {message}
    <Text.Legal align="center" color="kuvo" intensity="700">
      {countdown}
    </Text.Legal>
  </Text.Legal>
)
