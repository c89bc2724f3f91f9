import { Touchable } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useAnnouncement } from './useAnnouncement'

interface InfoToastProps {
  description: string
  /** Both or none: what can be done about it. */
  buttonText?: string
  onPress?: () => void
}

/** What was done, as the message of a dark toast. */
export function InfoToast({ description, buttonText, onPress }: InfoToastProps) {
  const styles = useStyles()
  useAnnouncement(description)
  return (
    <>
      <Text.Body intensity="50" style={styles.description}>
        {description}
      </Text.Body>
      {onPress && buttonText && (
        <Touchable onPress={onPress}>
          <Text.Body intensity="50" style={styles.button}>
            {buttonText}
          </Text.Body>
        </Touchable>
      )}
    </>
  )
}

const useStyles = makeStyles(() => ({
  description: { flexShrink: 1 },
  button: { textDecorationLine: 'underline' },
}))
