import { useCaptureScreen } from '@kuvo/shared-hooks'
import { EmptyState } from '@kuvo/ui-components'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useMutation } from '@tanstack/react-query'
import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { type HostInstance, ScrollView, View } from 'react-native'
import { MovementFailed } from '../movement/MovementFailed'
import { ActionsContainer } from '../movement/MovementPage'
import { MovementSkeleton as Loading } from '../movement/MovementSkeleton'
import { Receipt } from './Receipt'
import { useTransactionReceiptContext } from './TransactionReceiptContext'

function Optimal() {
  const { t } = useTranslation('feature-module-account-information', { keyPrefix: 'transactions.receipt' })
  const { statuses, data, actions } = useTransactionReceiptContext()
  const paper = useRef<HostInstance>(null)
  const { takeCaptureAndShare } = useCaptureScreen()
  const sharing = useMutation({ mutationFn: () => takeCaptureAndShare({ part: paper, format: 'png', quality: 1 }) })
  const styles = useStyles()
  if (!data.transaction) return <MovementFailed isUnknown={statuses.isUnknown} onRetry={actions.onAskAgain} />
  if (!data.hasReceipt) return <EmptyState title={t('none')} description={t('none-description')} />
  return (
    <>
      <ScrollView {...scrollByKeyboard} style={styles.scroll}>
        <View ref={paper} collapsable={false} style={styles.capture}>
          <Receipt {...data.transaction} />
        </View>
      </ScrollView>
      <ActionsContainer>
        {sharing.isError && (
          <Text.Body role="alert" align="center">
            {t('share-failed')}
          </Text.Body>
        )}
        <Button.Primary
          isFullWidth
          isLoading={sharing.isPending}
          iconLeft={<Icon name={IconName.ShareNetwork} color="contrast" />}
          onPress={() => sharing.mutate()}
        >
          {t('share')}
        </Button.Primary>
      </ActionsContainer>
    </>
  )
}

export const UiStates = { Loading, Optimal }

const useStyles = makeStyles((theme) => ({
  scroll: { flex: 1 },
  // The ground is there for the picture of it.
  capture: { gap: theme.Spacing16, padding: theme.Spacing24, backgroundColor: theme.ColorBackgroundBaseWeakest },
}))
