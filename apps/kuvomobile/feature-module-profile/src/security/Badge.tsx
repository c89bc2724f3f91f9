import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

/** The round place of a row's icon. */
export const Badge = ({ children }: { children: ReactNode }) => <View style={useStyles().badge}>{children}</View>

const useStyles = makeStyles((theme) => ({
  badge: {
    width: theme.Size40,
    height: theme.Size40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.BorderRadiusRoundFull,
    backgroundColor: theme.ColorBackgroundBaseWeakest,
  },
}))
