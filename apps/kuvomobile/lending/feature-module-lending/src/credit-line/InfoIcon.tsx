import type { IconColor } from '@kuvo/ui-components-mobile-legacy'
import { InfoButton } from '../widgets/InfoButton'
import { CupoModal } from './CupoModal'

export const InfoIcon = ({ color }: { color?: IconColor }) => (
  <InfoButton color={color} content={(onCloseModal) => <CupoModal onCloseModal={onCloseModal} />} />
)
