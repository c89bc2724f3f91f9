/*
 * Runs the check of a phone as a small stack of screens and hands the person back to the caller at
 * its end. The navigator takes the process id from the route, follows its standing and shares both
 * with the screens through a context. Each screen is wrapped so that a new standing replaces it
 * with the one that fits. Outcomes go out on the event bus, and the navigator listens to those
 * same events, so a screen closes the flow just by emitting one.
 */
import { useContactSupport } from '@kuvo/util-contact-channels'
import {
  createKuvoStackNavigator,
  FeatureModuleIdentityPhoneValidationRoutes,
  useKuvoNavigation,
  useKuvoRoute,
  useReturnToCaller,
} from '@kuvo/util-navigation'
import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react'
import { useEmitPhoneValidationEvents } from './events/useEmitPhoneValidationEvents'
import { usePhoneValidationEvents } from './events/usePhoneValidationEvents'
import { PhoneValidationContext, usePhoneValidation } from './process/PhoneValidationContext'
import type { Place } from './process/standingOf'
import { usePhoneValidationSSE } from './process/usePhoneValidationSSE'
import { ContactSupportError } from './screens/ContactSupportError'
import { MaximumLimitReached } from './screens/MaximumLimitReached'
import { PhoneValidationInput } from './screens/PhoneValidationInput'
import { Started } from './screens/Started'

const {
  FEATURE_MODULE_IDENTITY_PHONE_VALIDATION_STARTED: STARTED,
  FEATURE_MODULE_IDENTITY_PHONE_VALIDATION_INPUT: INPUT,
  FEATURE_MODULE_IDENTITY_PHONE_VALIDATION_CONTACT_SUPPORT: CONTACT_SUPPORT,
  FEATURE_MODULE_IDENTITY_PHONE_VALIDATION_MAXIMUM_LIMIT_REACHED: MAXIMUM_LIMIT_REACHED,
} = FeatureModuleIdentityPhoneValidationRoutes

/**
 * A place without an entry moves nobody: 'done' has none, because it finishes the flow.
 */
const screens: Partial<Record<Place, string>> = {
  input: INPUT,
  limit: MAXIMUM_LIMIT_REACHED,
  support: CONTACT_SUPPORT,
}

const Stack = createKuvoStackNavigator()

interface Params {
  processId?: string
  originStackNavigator?: string
  callbackScreenName?: string
}

/** Checks that a phone belongs to the person who borrows. What becomes of it goes out as events. */
export function PhoneValidationStackNavigator() {
  const { processId = '', originStackNavigator, callbackScreenName } = useKuvoRoute<Params | undefined>().params ?? {}
  // Sending another code may name another process, so the id in use can differ from the route's.
  // The pair remembers for which route id it was set: if v1 was exchanged for v2 and the route
  // then says v3, the pair no longer matches and v3 is used, with no effect needed to reset it.
  const [validation, setValidation] = useState({ of: processId, id: processId })
  const validationId = validation.of === processId ? validation.id : processId
  const { standing, isUnknown, isLoadingError, lookAgain } = usePhoneValidationSSE(validationId)
  const { emitSuccess } = useEmitPhoneValidationEvents()
  const returnToCaller = useReturnToCaller(STARTED)

  // Whoever opened it hears how it went, and it closes by itself.
  const leave = () => returnToCaller(originStackNavigator, callbackScreenName)
  usePhoneValidationEvents({ onSuccess: leave, onError: leave, onClose: leave, onUserCancel: leave })

  // Success can be noticed twice, by the accepted answer and by the standing, but is emitted once
  // for each route id. The mark is set before emitting, so a second call during the emit returns
  // early.
  const finished = useRef('')
  function finish() {
    if (finished.current === processId) return
    finished.current = processId
    emitSuccess()
  }
  const isDone = standing?.place === 'done'
  // Success leaves by way of its event, which the listener above answers with leave. An unknown
  // process emits nothing and goes straight back.
  const end = useEffectEvent(() => (isDone ? finish() : leave()))
  useEffect(() => {
    if (isDone || isUnknown) end()
  }, [isDone, isUnknown])

  return (
    <PhoneValidationContext
      value={{
        validationId,
        setValidationId: (id) => setValidation({ of: processId, id }),
        standing,
        hasFailed: isLoadingError,
        lookAgain,
        finish,
      }}
    >
      <Stack.Navigator
        initialRouteName={STARTED}
        screenOptions={{ headerShown: false, gestureEnabled: false, animation: 'fade' }}
        screenLayout={({ route, children }) => <Followed at={route.name}>{children}</Followed>}
      >
        <Stack.Screen name={INPUT} component={PhoneValidationInput} />
        <Stack.Screen name={STARTED} component={Started} />
        <Stack.Screen name={CONTACT_SUPPORT} component={Support} />
        <Stack.Screen name={MAXIMUM_LIMIT_REACHED} component={MaximumLimitReached} />
      </Stack.Navigator>
    </PhoneValidationContext>
  )
}

/** Whatever screen shows: the check itself says which one it should be. */
function Followed({ at, children }: { at: string; children: ReactElement }) {
  const { standing } = usePhoneValidation()
  const navigation = useKuvoNavigation()
  const screen = standing && screens[standing.place]
  // Replacing instead of pushing keeps the outdated screen out of the way back.
  const follow = useEffectEvent((to: string) => navigation.replace(to))
  useEffect(() => {
    // With the standing 'limit' on the input screen, the limit screen takes its place; its own
    // wrapper then finds a match and stops there.
    if (screen && screen !== at) follow(screen)
  }, [screen, at])
  return children
}

function Support() {
  const { handleWhatsappContact } = useContactSupport()
  return <ContactSupportError onContactSupport={handleWhatsappContact} />
}
