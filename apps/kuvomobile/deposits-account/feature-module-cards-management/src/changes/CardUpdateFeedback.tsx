import { ScreenStatus } from '@kuvo/deposits-ui-components'
import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { IconName } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import {
  FeatureModuleDepositsCardsManagementRoutes as Routes,
  useKuvoNavigation,
  useKuvoRoute,
} from '@kuvo/util-navigation'
import { useIsFocused } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { refreshCards } from '../data/cards'
import { useDelayedCallback } from './useDelayedCallback'
import { type CardUpdateAction, CardUpdateActions } from './useUpdateCardStatus'

const { cards } = depositsCacheKeys

interface StateProps {
  success: boolean
}

/**
 * How a change ended, for a moment. The data are read anew in any case; nobody is led away from what they have opened,
 * and whoever comes back from there is led on.
 */
const stateOf = (kind: 'freeze' | 'unfreeze' | 'delete') =>
  function FeedbackState({ success }: StateProps) {
    const { t } = useTranslation('feature-module-cards-management', {
      keyPrefix: `cards-management.screens.card-update-feedback.${kind}.${success ? 'success' : 'error'}`,
    })
    const navigation = useKuvoNavigation()
    const openSavings = useOpenSavings()
    const queryClient = useQueryClient()
    const isFocused = useIsFocused()
    const [isOver, setIsOver] = useState(false)
    // One for the screen's whole life.
    const [callback] = useState(() => () => {
      if (kind === 'delete') void refreshCards(queryClient)
      else void queryClient.invalidateQueries({ queryKey: cards.detail.all() })
      setIsOver(true)
    })
    useDelayedCallback({ callback })
    const leadOn = useEffectEvent(() => {
      if (kind === 'delete') openSavings()
      else navigation.navigate(Routes.CARD_DETAILS)
    })
    useEffect(() => {
      if (isOver && isFocused) leadOn()
    }, [isOver, isFocused])
    return (
      <ScreenStatus
        icon={success ? IconName.Success : IconName.Error}
        title={t('title')}
        subtitle={t('subtitle', '')}
      />
    )
  }

const UIStates = { Freeze: stateOf('freeze'), Unfreeze: stateOf('unfreeze'), Delete: stateOf('delete') }

const states = {
  [CardUpdateActions.FREEZE]: UIStates.Freeze,
  [CardUpdateActions.UNFREEZE]: UIStates.Unfreeze,
  [CardUpdateActions.DELETE]: UIStates.Delete,
}

export function CardUpdateFeedback() {
  const { action, success = false } = useKuvoRoute<{ action?: CardUpdateAction; success?: boolean }>().params ?? {}
  const State = action && states[action]
  return <View style={useStyles().page}>{State && <State success={success} />}</View>
}

const useStyles = makeStyles((theme) => ({ page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest } }))
