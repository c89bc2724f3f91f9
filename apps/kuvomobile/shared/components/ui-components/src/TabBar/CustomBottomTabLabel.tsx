/*
 * Draws a tab's label, coloured by whether the tab is focused and cut off after a single line.
 */
import { Typography } from '@kuvo/ui-components-mobile-legacy'

interface CustomBottomTabLabelProps {
  focused: boolean
  label: string
}

export const CustomBottomTabLabel = ({ focused, label }: CustomBottomTabLabelProps) => (
  <Typography
    variant="CaptionXsDefault"
    color={focused ? 'ColorTextPrimaryDefault' : 'ColorTextBaseWeak'}
    numberOfLines={1}
  >
    {label}
  </Typography>
)
