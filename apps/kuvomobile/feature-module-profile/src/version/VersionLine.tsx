import { Text } from '@kuvo/ui-kit'
import { Envs } from '@kuvo/util-environment'
import { useTranslation } from 'react-i18next'
import { useGetAppVersionData } from './useGetAppVersionData'

const isProduction = Envs.IS_PRODUCTION === 'true'
const isSandbox = Envs.APP_ENV === 'sandbox'

/** Which app this is, for whoever reports something. A build for tests says so: nothing in it is real. */
export function VersionLine() {
  const { t } = useTranslation('feature-module-profile', { keyPrefix: 'main' })
  const { appVersionUser, codePushVersion } = useGetAppVersionData()
  const environment = isSandbox ? t('sandbox') : !isProduction && t('tests')
  const line = [appVersionUser && `v${appVersionUser}`, codePushVersion, environment].filter(Boolean).join(' · ')
  return line ? (
    <Text.Body align="center" intensity="weak">
      {line}
    </Text.Body>
  ) : null
}
