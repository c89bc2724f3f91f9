import { OriginationContext } from '@kuvo/feature-module-originations'
import { Button } from '@kuvo/ui-kit'
import { Envs } from '@kuvo/util-environment'
import { getUserIp } from '@kuvo/utils'
import { use, useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Header } from '../layout/Header'
import { Heading } from '../layout/Heading'
import { ScreenLayout } from '../layout/ScreenLayout'
import { Waiting } from '../waiting/Waiting'
import { getBlackboxId, useDeviceInformation } from './useDeviceInformation'
import { userAgent } from './userAgent'

/** Asks nobody for anything: the phone tells what it knows of itself. */
export function DeviceInformationStage() {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'device-information' })
  const { handleExit } = use(OriginationContext)
  const { updateDeviceInformationMutation } = useDeviceInformation()
  const [hasFailed, setHasFailed] = useState(false)

  const tell = useEffectEvent(async () => {
    setHasFailed(false)
    try {
      const [ipAddress, blackboxId] = await Promise.all([getUserIp(), getBlackboxId(Envs.IOV_SUB_KEY)])
      await updateDeviceInformationMutation.mutateAsync({ ipAddress, userAgent, blackboxId })
    } catch {
      setHasFailed(true)
    }
  })
  const [attempt, setAttempt] = useState(0)
  useEffect(() => void tell(), [attempt])

  if (!hasFailed) return <Waiting title={t('title')} description={t('description')} />
  return (
    <ScreenLayout
      header={<Header handleExit={handleExit} />}
      footer={
        <Button.Primary isFullWidth onPress={() => setAttempt(attempt + 1)}>
          {t('retry')}
        </Button.Primary>
      }
    >
      <Heading title={t('failed.title')} description={t('failed.description')} />
    </ScreenLayout>
  )
}
