import { Sheet } from '@kuvo/deposits-ui-components'
import { CardStatus } from '@kuvo/shared-bff-util-documents'
import { useSystemBack } from '@kuvo/shared-hooks'
import { Banner, Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { CardDrawing } from '../details/card/CardDrawing'
import { type CardUpdateAction, CardUpdateActions, useUpdateCardStatusConfirmation } from './useUpdateCardStatus'

const texts = {
  FREEZE: 'card-freeze-confirmation',
  UNFREEZE: 'card-unfreeze-confirmation',
  DELETE: 'card-delete-confirmation',
} as const

/** Asks before a card changes, with a look at what it will be like. */
function Confirmation({ action }: { action: CardUpdateAction }) {
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: `cards-management.screens.${texts[action]}`,
  })
  const navigation = useKuvoNavigation()
  const { mutate, isPending, isError } = useUpdateCardStatusConfirmation(action)
  const styles = useStyles()
  // What has been sent can't be called back: nobody should think so.
  useSystemBack(() => isPending)
  const leave = () => {
    if (!isPending) navigation.goBack()
  }
  return (
    <Sheet label={t('title')} onLeave={leave}>
      {action !== CardUpdateActions.DELETE && (
        <CardDrawing
          isSmall
          status={action === CardUpdateActions.FREEZE ? CardStatus.Frozen : CardStatus.Active}
          style={styles.card}
        />
      )}
      <View style={styles.words}>
        <Text.Title variant="section" role="heading">
          {t('title')}
        </Text.Title>
        <Text.Body variant="large" intensity="weak">
          {t('description')}
        </Text.Body>
      </View>
      {isError && <Banner role="alert" type="danger" avatarIcon="warning" description={t('unknown')} />}
      <View style={styles.actions}>
        <Button.Primary isFullWidth isLoading={isPending} onPress={() => mutate()}>
          {t('confirm')}
        </Button.Primary>
        <Button.Ghost isFullWidth disabled={isPending} onPress={leave}>
          {t('cancel')}
        </Button.Ghost>
      </View>
    </Sheet>
  )
}

export const CardFreezeConfirmation = () => <Confirmation action={CardUpdateActions.FREEZE} />
export const CardUnfreezeConfirmation = () => <Confirmation action={CardUpdateActions.UNFREEZE} />
export const CardDeleteConfirmation = () => <Confirmation action={CardUpdateActions.DELETE} />

const useStyles = makeStyles((theme) => ({
  // Half out of the sheet.
  card: { width: 176, marginTop: -64 },
  words: { gap: theme.Spacing8 },
  actions: { gap: theme.Spacing8 },
}))
