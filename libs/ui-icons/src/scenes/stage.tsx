import { colors } from '@kuvo/ui-theme'
import { Path } from 'react-native-svg'

export const stage: [number, number, number, number] = [0, 0, 240, 200]

export const skyArch = 'M40 168V88a80 80 0 0 1 160 0v80Z'

export const Ground = () => <Path d="M16 168H224" stroke={colors.neutral[900]} strokeWidth="4" strokeLinecap="round" />
