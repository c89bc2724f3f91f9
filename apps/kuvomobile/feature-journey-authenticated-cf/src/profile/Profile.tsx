import { FeatureProfileHooks, ProfileNavigator, ProfileScreens } from '@kuvo/feature-module-profile'
import { useIncentivesTemplateRender } from '@kuvo/shared-feature-benefits'

const context = { useIncentivesTemplateRender }

function SettingsCF() {
  const { allOptionsList } = FeatureProfileHooks.useProfileCFItems()
  return <ProfileScreens.SettingsCF optionsList={allOptionsList} context={context} />
}

export const Profile = () => <ProfileNavigator Main={SettingsCF} />
