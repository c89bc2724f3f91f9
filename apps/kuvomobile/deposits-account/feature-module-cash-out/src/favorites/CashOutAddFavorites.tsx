import { DepositAccountTransferType as Method } from '@kuvo/shared-bff-util-documents'
import { FormField, RetryNotice } from '@kuvo/ui-components'
import { Avatar, BottomSheetInput, Button, Icon, IconName, Loader, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { RouteSheet } from '../components/RouteSheet'
import { MAX_NICKNAME_LENGTH, useCashOutAddFavorites } from './useCashOutAddFavorites'

type Favorites = ReturnType<typeof useCashOutAddFavorites>
type StateProps = Favorites & { close: () => void }

/** Saves a transfer's recipient for the next time. */
export function CashOutAddFavorites() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.add-favorites' })
  const favorites = useCashOutAddFavorites()
  const { isCreated, isClientFavorite } = favorites.statuses
  const State = !isCreated
    ? UiState.Optimal
    : isClientFavorite
      ? UiState.FavoriteAccountAddedFeedback
      : UiState.FavoriteCreatedFeedback
  return <RouteSheet title={t('heading')}>{(close) => <State {...favorites} close={close} />}</RouteSheet>
}

function Optimal({ statuses, data, actions }: StateProps) {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.add-favorites.optimal' })
  const { isLooking, hasLookFailed, isClientFavorite, isAddingFavorite, hasFailed } = statuses
  const styles = useStyles()
  if (hasLookFailed || (isClientFavorite && hasFailed))
    return (
      <RetryNotice onRetry={hasLookFailed ? actions.onLookAgain : actions.addAccountToFavorite}>
        <Text.Body variant="large">{t('failed')}</Text.Body>
      </RetryNotice>
    )
  if (isLooking || isClientFavorite)
    return (
      <View style={styles.loader}>
        <Loader />
      </View>
    )
  return (
    <Message title={t('title')} description={t('description')}>
      <FormField control={data.control} name="nickname" label={t('form.nickname.label')} returnKeyType="done">
        {({ value, onValueChange, ref: _, ...field }) => (
          <BottomSheetInput
            {...field}
            value={value}
            onChangeText={onValueChange}
            maxLength={MAX_NICKNAME_LENGTH}
            autoCapitalize="words"
          />
        )}
      </FormField>
      {hasFailed && (
        <Text.Body role="alert" color="danger">
          {t('failed')}
        </Text.Body>
      )}
      <Button.Primary isFullWidth isLoading={isAddingFavorite} onPress={actions.createFavorite}>
        {t('submit-label')}
      </Button.Primary>
    </Message>
  )
}

const methodKeys = {
  [Method.Internal]: 'internal',
  [Method.Ach]: 'ach',
  [Method.BreB]: 'bre-b',
  [Method.Pse]: 'internal',
} as const

function FavoriteCreatedFeedback({ data, close }: StateProps) {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.add-favorites.succeed' })
  return (
    <Message name={data.nickname} title={t('title')} description={t('description.first')}>
      <Text.Body variant="large">{t(`description.second.${methodKeys[data.method ?? Method.Internal]}`)}</Text.Body>
      <Button.Primary isFullWidth onPress={close}>
        {t('submit-label')}
      </Button.Primary>
    </Message>
  )
}

function FavoriteAccountAddedFeedback({ data, close }: StateProps) {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.add-favorites.created' })
  return (
    <Message title={t('title', { name: data.nickname })} description={t('description')}>
      <Button.Primary isFullWidth onPress={close}>
        {t('submit-label')}
      </Button.Primary>
    </Message>
  )
}

const UiState = { Optimal, FavoriteCreatedFeedback, FavoriteAccountAddedFeedback }

interface MessageProps {
  /** Whom it is about. */
  name?: string
  title: string
  description: string
  children: ReactNode
}

const Message = ({ name, title, description, children }: MessageProps) => (
  <>
    <Avatar.Icon size="md" icon={<Icon name={IconName.Heart} color="interactive" />} />
    {name ? <Text.Display variant="large">{name}</Text.Display> : null}
    <Text.Title variant="subsection">{title}</Text.Title>
    <Text.Body variant="large" intensity="weak">
      {description}
    </Text.Body>
    {children}
  </>
)

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({ loader: { alignItems: 'center', padding: spacing[8] } }))
