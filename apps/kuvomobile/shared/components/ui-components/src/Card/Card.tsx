/*
 * Draws one surface in two forms, with the same look whether it can be pressed or not.
 */
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { Touchable, type TouchableProps } from '../Touchable/Touchable'

/** A surface that can be pressed, or a plain one when disabled. */
export function Card({ disabled, activeOpacity, style, children, ...rest }: TouchableProps) {
  const { surface } = useStyles()
  // The plain form keeps only the test ID, style and children; other props, such as onPress or
  // accessibility labels, don't reach the view.
  if (disabled) {
    return (
      <View testID={rest.testID} style={[surface, style]}>
        {children}
      </View>
    )
  }
  return (
    <Touchable activeOpacity={activeOpacity} {...rest} style={[surface, style]}>
      {children}
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  surface: {
    padding: theme.Spacing16,
    borderRadius: theme.BorderRadiusRound24,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
}))
