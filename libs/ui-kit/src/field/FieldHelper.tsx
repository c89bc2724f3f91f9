import { FieldMessage, type FieldStatus } from '@kuvo/ui-primitives'
import { Text } from '../text/Text'

const colorOf: Partial<Record<FieldStatus, string>> = { error: 'danger', success: 'success', warning: 'warning' }

/** Help or the fault's remedy, right under the field. */
export function FieldHelper({ status, children }: { status: FieldStatus; children?: string | null }) {
  if (!children) return null
  const color = colorOf[status]
  return (
    <FieldMessage isError={status === 'error'}>
      <Text.Body color={color} intensity={color ? '700' : 'weak'}>
        {children}
      </Text.Body>
    </FieldMessage>
  )
}
