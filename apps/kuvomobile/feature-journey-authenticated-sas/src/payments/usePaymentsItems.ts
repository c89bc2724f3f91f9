import { ampli } from '@kuvo/data-access-analytics'
import { ProfileConstants } from '@kuvo/feature-module-profile'
import { lendingSlice, useAppDispatch } from '@kuvo/shared-feature-lending'
import { EntryPoint, UserRole, useAuth } from '@kuvo/shared-state'
import { FeatureModuleLendingRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'

/** What the profile's settings offer for paying. */
export function usePaymentsItems() {
  const { t } = useTranslation('feature-module-profile')
  const { role } = useAuth()
  const dispatch = useAppDispatch()
  const navigation = useKuvoNavigation()

  const nequi = {
    name: 'nequi_account',
    title: t('routes.nequi-account.title'),
    description: t('routes.nequi-account.description'),
    list: ProfileConstants.PROFILE_LIST_TYPE.CONFIG,
    onPress() {
      dispatch(lendingSlice.actions.updateNequiSubscriptionEntryPoint(EntryPoint.PROFILE))
      ampli.selectNequiAccount()
      navigation.navigate(FeatureModuleLendingRoutes.NEQUI_SUBSCRIPTION, { shouldNotFireEvent: true })
    },
  }
  return { itemsConfigList: role === UserRole.CLIENT_USER ? [nequi] : [] }
}
