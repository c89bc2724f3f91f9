import { ampli } from '@kuvo/data-access-analytics'
import { IdentityVerificationHooks, useIdentityVerificationContext } from '@kuvo/feature-identity-verification'
import type { StartIdentityVerificationInput } from '@kuvo/shared-bff-util-documents'
import { Loader } from '@kuvo/ui-kit'
import { makeStyles, surface } from '@kuvo/ui-theme'
import { FeatureIdentityVerificationRoutes } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'

const { FEATURE_MODULE_IDENTITY_IDV_LOADING_FALLBACK: screenName } = FeatureIdentityVerificationRoutes

/** The vendor’s session has failed: our own photos take over. */
export function IdvLoadingFallback() {
  const { retrieveIdvFallbackProcess } = useIdentityVerificationContext()
  const inputData = IdentityVerificationHooks.useVerificationProcessSelector((process) => process.inputData)
  const styles = useStyles()

  const takeOver = useEffectEvent(() => {
    const { type } = (inputData ?? {}) as Partial<StartIdentityVerificationInput>
    ampli.viewSdkVeriffFallbackTriggered({ screenName, flow: type ?? '' })
    retrieveIdvFallbackProcess()
  })
  useEffect(() => takeOver(), [])

  return (
    <View style={styles.page}>
      <Loader size="md" color="interactive" intensity="default" />
    </View>
  )
}

const useStyles = makeStyles(() => ({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: surface.canvas },
}))
