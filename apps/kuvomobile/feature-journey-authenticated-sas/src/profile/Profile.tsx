import { FeatureProfileHooks, ProfileNavigator, ProfileScreens } from '@kuvo/feature-module-profile'
import { useIncentivesTemplateRender } from '@kuvo/shared-feature-benefits'

const context = { useIncentivesTemplateRender }

function ProfileMain() {
  const { allOptionsList, actionList } = FeatureProfileHooks.useProfileItems()
  return <ProfileScreens.Main optionsList={allOptionsList} actionList={actionList} context={context} />
}

export const Profile = () => <ProfileNavigator Main={ProfileMain} />
