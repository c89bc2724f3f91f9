import { InfoButton } from '@kuvo/shared-feature-lending'
import type { IconColor } from '@kuvo/ui-components-mobile-legacy'
import { CupoModal } from './CupoModal'

export const InfoIcon = ({ color }: { color?: IconColor }) => (
  <InfoButton color={color} content={(onCloseModal) => <CupoModal onCloseModal={onCloseModal} />} />
)
