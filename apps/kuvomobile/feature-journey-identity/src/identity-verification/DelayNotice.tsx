import { IdentityVerificationHooks, useIdentityVerificationContext } from '@kuvo/feature-identity-verification'
import { BottomPanel } from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { arrival, LivingView, makeStyles, surface, withAlpha } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { useLeaveVerification } from './useLeaveVerification'

/** Whoever waits is told when it takes long, and may go. An answer that comes meanwhile still leads on. */
export function DelayNotice() {
  const { delay } = useIdentityVerificationContext()
  return delay ? <Notice delay={delay} /> : null
}

function Notice({ delay }: { delay: 'no-connection' | 'slow' }) {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: `idv.delay.${delay}` })
  const styles = useStyles()
  const { keepWaiting } = useIdentityVerificationContext()
  const { leave, abandon } = useLeaveVerification()
  // Until the server has named a provider there is nothing that it could still decide about.
  const hasBegun = IdentityVerificationHooks.useVerificationProcessSelector(({ provider }) => Boolean(provider))
  return (
    <LivingView accessibilityViewIsModal role="alertdialog" style={[styles.veil, arrival]}>
      <BottomPanel>
        <Text.Title variant="screen" role="heading">
          {t('title')}
        </Text.Title>
        <Text.Body variant="large">{t('description')}</Text.Body>
        <Button.Primary isFullWidth onPress={keepWaiting}>
          {t('actions.wait')}
        </Button.Primary>
        <Button.Ghost isFullWidth onPress={hasBegun ? leave : abandon}>
          {t('actions.leave')}
        </Button.Ghost>
      </BottomPanel>
    </LivingView>
  )
}

const useStyles = makeStyles(() => ({
  veil: { position: 'absolute', inset: 0, justifyContent: 'flex-end', backgroundColor: withAlpha(surface.wall, 0.86) },
}))
