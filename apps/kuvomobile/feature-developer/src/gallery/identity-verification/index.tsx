/*
 * Starts identity verifications for any listed origin and shows the state they leave behind. A
 * press builds a fresh reference and hands it to the verification hook together with the screen to
 * come back to; the rows above the buttons then read the last request and its result from the
 * shared process. All this needs a navigator, so outside one the page offers a link into the app
 * instead.
 */
import { IdentityVerificationHooks, type StartVerificationProcessProps } from '@kuvo/feature-identity-verification'
import { IdentityVerificationOriginCF, IdentityVerificationOriginSAS } from '@kuvo/shared-state'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { NavigationContext } from '@react-navigation/native'
import { use } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Row } from '../../Row'

const PAGE = 'identity-verification'
const WITHIN_THE_APP = '/?link=zurezova://screenName=FEATURE_DEVELOPER'

/** The sandbox knows a credit application by its reference, and brings its verification along. */
const referenceFor = (origin: string) =>
  origin === IdentityVerificationOriginSAS.ORIGINATION ? `application-${crypto.randomUUID()}` : crypto.randomUUID()

/**
 * The values double as React keys for the rows below, so the two sets must not share one.
 */
const origins = [...Object.values(IdentityVerificationOriginSAS), ...Object.values(IdentityVerificationOriginCF)]

/** Asks for an identity verification as any flow would, and shows what that flow then knows. */
export default function IdentityVerifications() {
  const styles = useStyles()
  const { top, bottom } = useSafeAreaInsets()
  // The context is undefined when no navigator surrounds the page. The hooks that start a process
  // sit in Requests, a separate component, so they run only when this check passes.
  const isInApp = use(NavigationContext) !== undefined
  return (
    <View style={[styles.page, { paddingTop: top + 24, paddingBottom: bottom + 38 }]}>
      <Text.Title variant="screen">Identity verification</Text.Title>
      {isInApp ? (
        <Requests />
      ) : (
        <>
          <Text.Body>No journey runs on this page. Log in, and open it within the app.</Text.Body>
          <Button.Primary onPress={() => globalThis.location.assign(WITHIN_THE_APP)}>Open the app</Button.Primary>
        </>
      )}
    </View>
  )
}

function Requests() {
  const { goBack } = useKuvoNavigation()
  const { startVerificationProcess } = IdentityVerificationHooks.useStartIdentityVerificationProcess()
  const { isVerified } = IdentityVerificationHooks.useSecurityVerification('HARD')
  const last = IdentityVerificationHooks.useVerificationProcessSelector((process) => process)
  // Before the first request there is no input data, so the empty object lets the destructuring
  // succeed; the filter then drops both missing parts and the row says 'None yet'.
  const { referenceId = '', origin } = (last.inputData ?? {}) as Partial<StartVerificationProcessProps>

  // This origin is the pressed row's and hides the last request's origin of the same name. The
  // reference is made at each press, so repeating an origin starts with a new one.
  const start = (origin: string) =>
    startVerificationProcess({
      referenceId: referenceFor(origin),
      origin,
      originStackNavigator: 'FEATURE_DEVELOPER',
      callbackScreenName: PAGE,
    })

  return (
    <>
      <Row title="Last request" note={[origin, referenceId].filter(Boolean).join('\n') || 'None yet'} />
      <Row title="Result" note={last.result ?? 'None'} />
      <Row title="isVerified" note={String(isVerified({ id: referenceId }))} />
      <Text.Title variant="section">Start one for</Text.Title>
      {origins.map((origin) => (
        <Row key={origin} title={origin}>
          <Button.Secondary size="sm" accessibilityLabel={`Start ${origin}`} onPress={() => start(origin)}>
            Start
          </Button.Secondary>
        </Row>
      ))}
      <Button.Ghost onPress={goBack}>Close</Button.Ghost>
    </>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({ page: { gap: spacing[3], paddingHorizontal: spacing[6] } }))
