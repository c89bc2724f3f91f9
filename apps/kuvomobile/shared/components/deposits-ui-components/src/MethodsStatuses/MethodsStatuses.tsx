/*
 * Turns a list of methods into warning cards, in the order given. A method gets one only if its
 * owner marks it as visible and its status is in the table of warnings, which also picks the text
 * and the colour. Closing goes back to the owner, who clears the mark.
 */
import { TagReplacer } from '@kuvo/ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Message } from '../Message/Message'

/**
 * Keys and values are the same words, so the type taken from the keys below also describes the
 * values.
 */
export const MethodAvailabilityStatuses = {
  AVAILABLE: 'AVAILABLE',
  PARTIAL_AVAILABILITY: 'PARTIAL_AVAILABILITY',
  UNAVAILABLE: 'UNAVAILABLE',
  RECOMMENDED: 'RECOMMENDED',
  HIDDEN: 'HIDDEN',
} as const

export type MethodAvailabilityStatus = keyof typeof MethodAvailabilityStatuses

/** How a status warns; the others don't. */
export const METHOD_STATUS = {
  UNAVAILABLE: { textKey: 'error', color: 'red' },
  PARTIAL_AVAILABILITY: { textKey: 'warning', color: 'yellow' },
} as const satisfies Partial<Record<MethodAvailabilityStatus, object>>

interface Method {
  id: string
  /** The server may know more of them. */
  status: MethodAvailabilityStatus | (string & {})
  /**
   * Left out, it counts as false and no warning is shown.
   */
  visibleToast?: boolean
  name: string
}

interface MethodsStatusesProps {
  methods: readonly Method[]
  /** Gives what closes the warning of that method. */
  onCloseToast: (id: string) => () => void
  /**
   * The namespace has to hold the warning texts under the fixed prefix used below, as 'error' and
   * 'warning'.
   */
  translationNamespace: string
}

/**
 * Only the table's own keys count, so a status the server adds later is passed over, and so is a
 * word such as 'toString' that every object inherits. The type guard lets the lookup below
 * compile.
 */
const isWarning = (status: string): status is keyof typeof METHOD_STATUS => Object.hasOwn(METHOD_STATUS, status)

/** A warning for each way of moving money that is down, or nearly so. */
export function MethodsStatuses({ methods, onCloseToast, translationNamespace }: MethodsStatusesProps) {
  const { t } = useTranslation(translationNamespace, { keyPrefix: 'cash-out.screens.transfer-methods.toasts' })
  const styles = useStyles()
  return methods.map(({ id, status, visibleToast, name }) => {
    if (!visibleToast || !isWarning(status)) return null
    const { textKey, color } = METHOD_STATUS[status]
    return (
      <View key={id} style={styles.warning}>
        <Message variant={color} onClose={onCloseToast(id)}>
          <Text.Body>
            <TagReplacer text={t(textKey, { methodName: name })} tags={{ 0: <Text.Title /> }} />
          </Text.Body>
        </Message>
      </View>
    )
  })
}

const useStyles = makeStyles(({ spacing }) => ({ warning: { marginBottom: spacing[12] } }))
