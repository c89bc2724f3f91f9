/*
 * Asks whether a business should really be removed. It gets the name and both handlers as props
 * and keeps no state, so it neither waits for the removal nor shows how it went.
 */
import { Touchable } from '@kuvo/ui-components'
import { Icon, Modal } from '@kuvo/ui-components-mobile-legacy'
import { Button, Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'
import { useWords } from '../useWords'

interface RemoveRecurrentBusinessModalProps {
  businessName: string
  handleClose: () => void
  handleRemoveRecurrentBusiness: () => void
}

export function RemoveRecurrentBusinessModal({
  businessName,
  handleClose,
  handleRemoveRecurrentBusiness,
}: RemoveRecurrentBusinessModalProps) {
  const { t } = useTranslation('feature-module-settings')
  // The business's name is passed along for the texts, while the label of the cross is read from
  // the root of the namespace.
  const words = useWords('recurrent-businesses', { businessName })['remove-modal']
  return (
    <>
      <Modal.Header style={styles.header}>
        <Text.Title variant="section" style={styles.title}>
          {words.title}
        </Text.Title>
        <Touchable aria-label={t('close')} onPress={handleClose}>
          <Icon name="close" size="sm" color="ColorIconPrimaryDefault" />
        </Touchable>
      </Modal.Header>
      <Modal.Content>
        <Text.Body variant="large">{words.description}</Text.Body>
      </Modal.Content>
      <Modal.Footer>
        <Button.Secondary isFullWidth onPress={handleClose}>
          {words['close-button']}
        </Button.Secondary>
        <Button.Primary
          isFullWidth
          onPress={() => {
            // Closes first: the removal goes on in the background, and a failure is reported by a
            // snackbar instead of in here.
            handleClose()
            handleRemoveRecurrentBusiness()
          }}
        >
          {words['remove-business-button']}
        </Button.Primary>
      </Modal.Footer>
    </>
  )
}

/**
 * The title takes the free width, and the cross stays level with its first line when it wraps.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  title: { flex: 1 },
})
