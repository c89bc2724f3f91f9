import { currentTime, useOpenIntentions } from '@kuvo/data-access-graphql'
import { type OpenPurchase, PURCHASE, startOf, useStartOrchestratorFlow } from '@kuvo/shared-feature-orchestrator-flow'
import { Banner, Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { useTranslation } from 'react-i18next'

/** What a bank hasn't confirmed by then was left there unpaid. */
const LONGEST_MS = timeToMilliseconds(24, TIME_UNIT.hour)

/** The purchase that may have been paid. A list without it isn't empty. */
export function usePurchaseToConfirm() {
  const open = useOpenIntentions<OpenPurchase['note']>(PURCHASE)
  return open.findLast(({ since }) => currentTime() - since < LONGEST_MS)?.note
}

/** Whoever has paid at their bank looks for the purchase here before the bank has said so, and might pay again. */
export function PurchaseToConfirm() {
  const { t } = useTranslation('feature-module-purchases', { keyPrefix: 'to-confirm' })
  const { startOrchestratorFlow } = useStartOrchestratorFlow()
  const styles = useStyles()
  const purchase = usePurchaseToConfirm()
  if (!purchase) return null
  const see = () => startOrchestratorFlow(startOf(purchase))
  return (
    <Banner
      type="warning"
      avatarIcon="clock"
      title={t('title')}
      description={t('description')}
      cta={
        <Button.Secondary size="sm" onPress={see}>
          {t('see')}
        </Button.Secondary>
      }
      style={styles.notice}
    />
  )
}

const useStyles = makeStyles((theme) => ({ notice: { margin: theme.Spacing16, marginBottom: 0 } }))
