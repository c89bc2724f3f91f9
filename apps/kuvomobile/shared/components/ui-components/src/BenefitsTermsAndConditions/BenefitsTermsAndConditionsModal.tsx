/*
 * Lays out the benefits dialog: a title with a close button, a link to the full terms, the
 * benefits that count, and a footer button. It holds no state; closing and opening the link are
 * left to the caller's functions. Each part of the record may be missing, and the dialog then
 * still opens and can be closed.
 */
import { Modal } from '@kuvo/ui-components-mobile-legacy'
import { Button, Text } from '@kuvo/ui-kit'
import { fontWeight, makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { CloseButton } from '../CloseButton/CloseButton'
import { Touchable } from '../Touchable/Touchable'

/** As it comes with each option of a product. */
export interface BenefitsTerms {
  title?: string | null
  termsAndConditionsUrl?: string | null
  benefits?: readonly { title: string; description: string; type: string; expiresAt?: string | null }[] | null
}

interface BenefitsTermsAndConditionsModalProps {
  /**
   * Called when the address is pressed, without the address itself, so the caller has to know
   * which one to open.
   */
  onClickCTA: () => void
  /**
   * Serves both the close button in the header and the one in the footer.
   */
  onClose: () => void
  benefitsTermsAndConditions?: BenefitsTerms | null
  excludedBenefitTypes?: readonly string[]
}

export function BenefitsTermsAndConditionsModal({
  onClickCTA,
  onClose,
  benefitsTermsAndConditions,
  excludedBenefitTypes = [],
}: BenefitsTermsAndConditionsModalProps) {
  const { t } = useTranslation('feature-module-marketplace', {
    keyPrefix: 'product-details.benefits-terms-and-conditions',
  })
  const styles = useStyles()
  // A null record becomes an empty object, so each field reads as undefined instead of throwing.
  const { title, termsAndConditionsUrl, benefits } = benefitsTermsAndConditions ?? {}
  // Types are compared exactly, case included: with SHIPPING excluded, INTEREST and SHIPPING leave
  // INTEREST alone. A missing list stays undefined and draws nothing.
  const shown = benefits?.filter(({ type }) => !excludedBenefitTypes.includes(type))

  // The index is part of each benefit's key because two benefits may bear the same title.
  return (
    <>
      <Modal.Header style={styles.header}>
        <Text.Title variant="section" role="heading" style={styles.title}>
          {title}
        </Text.Title>
        <CloseButton color="interactive" onPress={onClose} />
      </Modal.Header>
      <Modal.Content style={styles.content} contentContainerStyle={styles.blocks}>
        <Touchable
          role="link"
          activeOpacity={0.8}
          disabled={!termsAndConditionsUrl}
          onPress={onClickCTA}
          style={styles.link}
        >
          <Text.Body variant="large" color="interactive">
            {termsAndConditionsUrl}
          </Text.Body>
        </Touchable>
        {shown?.map((benefit, index) => (
          <View key={`benefit-${benefit.title}-${index}`} style={styles.benefit}>
            <Text.Body variant="large" style={styles.strong}>
              {benefit.title}
            </Text.Body>
            <Text.Body variant="large">{benefit.description}</Text.Body>
          </View>
        ))}
      </Modal.Content>
      <Modal.Footer style={styles.footer}>
        <Button.Primary isFullWidth onPress={onClose}>
          {t('close-button')}
        </Button.Primary>
      </Modal.Footer>
    </>
  )
}

/**
 * The title takes the free width, which keeps the close button at the edge and lets a long title
 * wrap beside it.
 */
const useStyles = makeStyles((theme) => ({
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: theme.Spacing16 },
  title: { flex: 1 },
  content: { marginBottom: theme.Spacing8 },
  blocks: { gap: 0 },
  link: { marginBottom: theme.Spacing4 },
  benefit: { marginVertical: theme.Spacing12 },
  strong: { fontWeight: fontWeight.bold },
  footer: {
    marginTop: 0,
    paddingTop: theme.Spacing16,
    borderTopWidth: 1,
    borderColor: theme.color.background.neutral.strong,
  },
}))
