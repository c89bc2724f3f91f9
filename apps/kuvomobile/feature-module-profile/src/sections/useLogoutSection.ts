import { ampli } from '@kuvo/data-access-analytics'
import { type AppDispatch, doLogOut } from '@kuvo/feature-module-auth'
import { LENDING_ACTIONS } from '@kuvo/shared-state'
import { useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import type { ProfileSection } from './types'

/** The way out stands alone, below all other sections. */
export function useLogoutSection(): ProfileSection {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'main' })
  const dispatch = useDispatch<AppDispatch>()
  const queryClient = useQueryClient()

  function logOut() {
    ampli.selectUserLogout({ screenName: 'PROFILE' })
    dispatch(LENDING_ACTIONS.resetLendingInformation())
    void dispatch(doLogOut({ queryClient, isIntentional: true }))
  }

  return { list: [{ name: 'logout', title: t('logout'), testID: 'logout-button', onPress: logOut }] }
}
