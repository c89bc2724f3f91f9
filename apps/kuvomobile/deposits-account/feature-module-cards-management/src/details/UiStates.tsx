import { ScreenStatus } from '@kuvo/deposits-ui-components'
import { CardStatus } from '@kuvo/shared-bff-util-documents'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Button, IconName } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { useCardDetailsContext } from './CardDetailsContext'
import { Card } from './card/Card'
import { CardPlaceholder } from './card/CardPlaceholder'
import { Options, Status } from './Fragments'
import { shipmentStateOf } from './tables'

const Content = ({ children, footer }: { children: ReactNode; footer?: ReactNode }) => {
  const styles = useStyles()
  return (
    <>
      <ScrollView {...scrollByKeyboard} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      {footer && <View style={styles.footer}>{footer}</View>}
    </>
  )
}

function Loading() {
  const styles = useStyles()
  const block = (width: number | `${number}%`, height: number) => (
    <Skeleton colorScheme="neutral_strong" style={{ width, height }} />
  )
  return (
    <Content>
      <Skeleton colorScheme="neutral_strong" rounded={24} style={styles.card} />
      <View style={styles.row}>
        {block(24, 24)}
        {block(120, 24)}
      </View>
      <View style={styles.row}>
        {['freeze', 'pin', 'settings'].map((action) => (
          <View key={action} style={styles.action}>
            {block(48, 48)}
            {block(72, 16)}
          </View>
        ))}
      </View>
      <View style={styles.row}>
        {block(48, 48)}
        <View style={styles.words}>
          {block('60%', 20)}
          {block('100%', 20)}
        </View>
      </View>
    </Content>
  )
}

/** One for all states: a card that is frozen elsewhere while its numbers are open would load their page again. */
function InUse() {
  const { uri, card } = useCardDetailsContext().data
  const isActive = card?.cardStatus === CardStatus.Active
  return (
    <Content>
      <Card key={uri} showCopyPanButton={isActive} />
      <Options />
      {!isActive && <Status status={card?.cardStatus === CardStatus.Blocked ? 'blocked' : 'freeze'} />}
    </Content>
  )
}

/** A card that has been made and isn't active yet: where its parcel is, and what to do then. */
function Created() {
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: 'cards-management.screens.card-details.actions',
  })
  const { data, actions } = useCardDetailsContext()
  const state = shipmentStateOf(data.card?.shipment?.status)
  const footer = {
    'shipment-delivered': (
      <>
        <Button.Secondary isFullWidth onPress={actions.handleSupportPress}>
          {t('support')}
        </Button.Secondary>
        <Button.Primary isFullWidth onPress={actions.handleActivation}>
          {t('activation')}
        </Button.Primary>
      </>
    ),
    'shipment-failed': (
      <Button.Primary isFullWidth onPress={actions.handleSupportPress}>
        {t('support')}
      </Button.Primary>
    ),
  }
  return (
    <Content footer={state === 'shipment-delivered' || state === 'shipment-failed' ? footer[state] : undefined}>
      <CardPlaceholder />
      <Status status={state} />
    </Content>
  )
}

/** No card to show: it couldn't be read, isn't ready, or is over. */
function ErrorPage() {
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: 'cards-management.screens.card-details.error',
  })
  const { data, statuses, actions } = useCardDetailsContext()
  if (statuses.isGone) {
    return (
      <ScreenStatus
        icon={IconName.Warning}
        title={t('gone.title')}
        subtitle={t('gone.description')}
        closeButtonLabel={t('gone.others')}
        onClose={actions.handleOthers}
      />
    )
  }
  const status = statuses.isError ? undefined : data.card?.cardStatus
  if (status === CardStatus.Expired) {
    return <ScreenStatus icon={IconName.Warning} title={t('expired.title')} subtitle={t('expired.description')} />
  }
  const isInactive = status === CardStatus.Inactive
  return (
    <ScreenStatus
      icon={isInactive ? IconName.TimerFast : IconName.Warning}
      title={t(isInactive ? 'inactive.title' : 'title')}
      subtitle={t(isInactive ? 'inactive.description' : 'description')}
      closeButtonLabel={t('retry')}
      onClose={actions.handleRetry}
    />
  )
}

export const UiStates = { Loading, Active: InUse, Freeze: InUse, Created, Error: ErrorPage }

const useStyles = makeStyles((theme) => ({
  content: { gap: theme.Spacing24, padding: theme.Spacing24 },
  footer: { gap: theme.Spacing12, paddingHorizontal: theme.Spacing24, paddingBottom: theme.Spacing16 },
  card: { width: '100%', maxWidth: 329, aspectRatio: 329 / 200, alignSelf: 'center' },
  row: { flexDirection: 'row', justifyContent: 'center', gap: theme.Spacing24 },
  action: { alignItems: 'center', gap: theme.Spacing8 },
  words: { flex: 1, gap: theme.Spacing8 },
}))
