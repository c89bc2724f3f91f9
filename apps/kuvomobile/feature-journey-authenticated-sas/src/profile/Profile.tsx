import { DepositsAccount } from '@kuvo/feature-module-deposits-account'
import { FeatureProfileHooks, ProfileNavigator, ProfileScreens } from '@kuvo/feature-module-profile'
import { useIncentivesTemplateRender } from '@kuvo/shared-feature-benefits'
import { whenIdle } from '@kuvo/utils'
import { useEffect } from 'react'
import { usePaymentsItems } from '../payments/usePaymentsItems'

const context = { useIncentivesTemplateRender }

function ProfileMain() {
  // The savings are one press away from here.
  useEffect(() => whenIdle(() => void DepositsAccount.read()), [])
  const { allOptionsList, actionList } = FeatureProfileHooks.useProfileItems()
  const { itemsConfigList } = usePaymentsItems()
  const optionsList = allOptionsList.map((section) =>
    section.type === 'CONFIG' ? { ...section, list: [...section.list, ...itemsConfigList] } : section,
  )
  return <ProfileScreens.Main optionsList={optionsList} actionList={actionList} context={context} />
}

export const Profile = () => <ProfileNavigator Main={ProfileMain} />
