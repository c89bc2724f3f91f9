import { Button, type ButtonProps } from '@kuvo/ui-kit'
import { StyleSheet } from 'react-native'

/** Something to press where only its icon is seen. */
export const FloatingButton = ({ style, ...rest }: ButtonProps) => (
  <Button.Primary isSquare {...rest} style={[styles.button, style]} />
)

const styles = StyleSheet.create({ button: { backgroundColor: 'transparent' } })
