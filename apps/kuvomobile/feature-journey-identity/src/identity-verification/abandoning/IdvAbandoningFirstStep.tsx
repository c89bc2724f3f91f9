/*
 * Draws the first page of the exit survey: a list of reasons of which one can be chosen, and
 * buttons to cancel or go on. The chosen reason belongs to the parent and comes back as a prop, so
 * it outlives this page. The only state kept here is a counter that forces a ticked box to be
 * drawn again.
 */
import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { Button, Checkbox, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ABANDONING_REASON, type AbandoningReason } from './reasons'

interface IdvAbandoningFirstStepProps {
  /**
   * Undefined until something is chosen, which keeps the submit button disabled.
   */
  reason?: AbandoningReason
  setReason: (reason: AbandoningReason) => void
  onCancel: () => void
  onSubmit: () => void
}

export function IdvAbandoningFirstStep({ reason, setReason, onCancel, onSubmit }: IdvAbandoningFirstStepProps) {
  const { t } = useTranslation('feature-journey-identity', {
    keyPrefix: 'idv-authentication-photo.modal-abandoning',
  })
  const styles = useStyles()
  // Counts presses on the reason already chosen, and serves as that box's key. With 'other'
  // chosen, a second press takes the key from 0 to 1; React then mounts a new box with value true,
  // instead of keeping one that has unticked itself. Setting the same reason again would change no
  // state and so redraw nothing.
  const [repeated, setRepeated] = useState(0)
  return (
    <>
      <Modal.Content>
        <Text.Display role="heading" intensity="strong">
          {t('title')}
        </Text.Display>
        <Text.Body variant="large" intensity="weak">
          {t('subtitle')}
        </Text.Body>
        <View role="radiogroup" style={styles.reasons}>
          {Object.values(ABANDONING_REASON).map((each) => (
            <View key={each} testID={`checkbox-container-${each}`}>
              {/* A box flips by itself: the chosen one is drawn anew, and stays ticked. */}
              <Checkbox
                key={reason === each ? repeated : 0}
                testID={`checkbox-${each}`}
                value={reason === each}
                onValueChange={() => (reason === each ? setRepeated(repeated + 1) : setReason(each))}
              >
                <Text.Body variant="large">{t(each)}</Text.Body>
              </Checkbox>
            </View>
          ))}
        </View>
      </Modal.Content>
      <Modal.Footer>
        <Button.Secondary isFullWidth testID="cancel-button" onPress={onCancel}>
          {t('buttons.cancel')}
        </Button.Secondary>
        <Button.Primary isFullWidth testID="submit-button" disabled={!reason} onPress={onSubmit}>
          {t('buttons.submit')}
        </Button.Primary>
      </Modal.Footer>
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  reasons: { gap: theme.Spacing16, paddingVertical: theme.Spacing8 },
}))
