import { elevation, makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Main } from './Main'
import { Top } from './Top'

function Frame({ children }: { children?: ReactNode }) {
  return <View style={useStyles().card}>{children}</View>
}

const useStyles = makeStyles((theme) => ({
  card: {
    padding: theme.Spacing16,
    borderRadius: theme.border.radius.round[24],
    backgroundColor: theme.color.background.neutral.default,
    boxShadow: elevation.card,
  },
}))

/** A store of the marketplace. `Top` is its distinction alone, for places without the card. */
export const CardSeller = Object.assign(Frame, { Main, Top })
