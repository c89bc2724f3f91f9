import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface Block {
  children: ReactNode
}

/** What somebody needs to pay elsewhere: at a shop, or with their wallet. */
export const InformationCardContainer = ({ children }: Block) => <View style={useStyles().card}>{children}</View>

export const RowContainer = ({ children }: Block) => <View style={useStyles().row}>{children}</View>

export const ColumnContainer = ({ children }: Block) => <View style={useStyles().column}>{children}</View>

export const DataLabel = ({ children }: Block) => (
  <Typography variant="BodySmDefault" color="ColorTextBaseDefault">
    {children}
  </Typography>
)

export const DataText = ({ children }: Block) => (
  <Typography variant="HeadlineSmDefault" color="ColorTextBaseStrong" selectable>
    {children}
  </Typography>
)

export const DateText = ({ children }: Block) => (
  <Typography variant="BodySmDefault" color="ColorTextBaseStrong">
    {children}
  </Typography>
)

const useStyles = makeStyles((theme) => ({
  card: {
    gap: theme.Spacing16,
    padding: theme.Spacing20,
    borderWidth: 1,
    borderColor: theme.ColorBorderBaseWeak,
    borderRadius: theme.BorderRadiusRound24,
    backgroundColor: theme.ColorBackgroundBaseDefault,
  },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: theme.Spacing16,
    paddingBottom: theme.Spacing16,
    borderBottomWidth: 1,
    borderBottomColor: theme.ColorBorderBaseWeak,
  },
  column: { gap: theme.Spacing4 },
}))
