/*
 * Draws an info button that puts the terms of an offer's benefits into a modal. The record and the
 * excluded kinds pass through to the dialog untouched, and the filtering happens there. This
 * component supplies the two actions: closing, which is the modal context's own, and opening the
 * full terms outside the dialog.
 */
import { ModalContext } from '@kuvo/ui-components-mobile-legacy'
import { Icon, Text } from '@kuvo/ui-kit'
import { TouchArea } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { openURLExternally } from '@kuvo/utils'
import { useContext } from 'react'
import { useTranslation } from 'react-i18next'
import { Touchable } from '../Touchable/Touchable'
import { type BenefitsTerms, BenefitsTermsAndConditionsModal } from './BenefitsTermsAndConditionsModal'

interface BenefitsTermsAndConditionsProps {
  benefitsTermsAndConditions?: BenefitsTerms | null
  /** Kinds of benefits that the dialog leaves out. */
  excludedBenefitTypes?: readonly string[]
  /**
   * Shows the words beside the icon and colours it to match. The accessible name is there either
   * way.
   */
  showLabel?: boolean
}

/** Opens the small print of an offer’s benefits; needs the design system’s `ModalProvider` above it. */
export function BenefitsTermsAndConditions({
  benefitsTermsAndConditions,
  excludedBenefitTypes,
  showLabel = false,
}: BenefitsTermsAndConditionsProps) {
  const { t } = useTranslation('feature-module-marketplace', {
    keyPrefix: 'product-details.benefits-terms-and-conditions',
  })
  const { showModal, hideModal } = useContext(ModalContext)
  const address = benefitsTermsAndConditions?.termsAndConditionsUrl

  // A missing or empty address makes this do nothing; the dialog disables its link in the same
  // case.
  const openTerms = async () => {
    if (address) await openURLExternally(address)
  }

  // The dialog's content is built at the press, so it carries the record as it was then, and a
  // record that arrives later shows at the next press.
  return (
    <Touchable
      activeOpacity={0.8}
      aria-label={t('cta')}
      onPress={() =>
        showModal({
          content: (
            <BenefitsTermsAndConditionsModal
              onClose={hideModal}
              onClickCTA={openTerms}
              benefitsTermsAndConditions={benefitsTermsAndConditions}
              excludedBenefitTypes={excludedBenefitTypes}
            />
          ),
        })
      }
      style={useStyles().control}
    >
      <TouchArea />
      {showLabel && <Text.Body color="interactive">{t('cta')}</Text.Body>}
      <Icon name="info" size={16} color={showLabel ? 'interactive' : 'neutral'} />
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  control: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: theme.Spacing4,
    marginBottom: theme.Spacing8,
  },
}))
