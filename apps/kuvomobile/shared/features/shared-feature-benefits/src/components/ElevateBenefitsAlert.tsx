import type { LendingIncentive } from '@kuvo/shared-state'
import { BottomSheetModalComponent } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useIncentivesBanner } from '../templates/useIncentivesBanner'
import { useIncentivesTemplateRender } from '../templates/useIncentivesTemplateRender'
import { BenefitsBottomSheet } from './BenefitsBottomSheet'
import { ElevateVariant, type ElevateVariantType } from './ElevateVariant'
import { useBenefitsBottomSheet } from './useBenefitsBottomSheet'

interface ElevateBenefitsAlertProps {
  /** The route name of the screen that shows it: the server words the message for it. */
  screenName: string
  /** In place of the server's message. */
  badgeMessage?: string
  testID?: string
  elevateVariantType?: ElevateVariantType
  incentives?: LendingIncentive[]
  componentName?: string
  /** Adds the rate below a message of one's own. */
  showInstallmentsRate?: boolean
}

const none: LendingIncentive[] = []
const snapPoints = ['90%']

/** The premium look of a client's incentives; a press tells all of them. Without a message it isn't there. */
export function ElevateBenefitsAlert({
  screenName,
  badgeMessage,
  testID,
  elevateVariantType = 'default',
  incentives = none,
  componentName = 'incentives-banner',
  showInstallmentsRate = false,
}: ElevateBenefitsAlertProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'incentives.incentives-elevate' })
  const { ref, open, close } = useBenefitsBottomSheet()
  const { extractBuiltTemplates } = useIncentivesTemplateRender()
  const { renderMessage } = useIncentivesBanner({ incentives, componentName })

  const rate = showInstallmentsRate ? `\n<small>${t('installments-rate')}</small>` : ''
  const message = badgeMessage ? badgeMessage + rate : renderMessage({ extractBuiltTemplates, screenName }).message
  if (!message) return null
  return (
    <>
      <ElevateVariant testID={testID} message={message} onPress={open} badgeVariant={elevateVariantType} />
      <BottomSheetModalComponent
        ref={ref}
        dismissible
        hideHeader
        fullScreen={false}
        showBackdrop
        snapPoints={snapPoints}
        onClose={close}
      >
        <BenefitsBottomSheet hideModal={close} incentives={incentives} />
      </BottomSheetModalComponent>
    </>
  )
}
