import { Touchable } from '@kuvo/ui-components'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

interface TextLinkProps {
  children: ReactNode
  onPress: () => void
}

export const TextLink = ({ children, onPress }: TextLinkProps) => (
  <Touchable hitSlop={12} onPress={onPress} style={styles.link}>
    <Typography variant="BodySmDefault" color="ColorTextPrimaryDefault" style={styles.text}>
      {children}
    </Typography>
  </Touchable>
)

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' }, text: { textDecorationLine: 'underline' } })
