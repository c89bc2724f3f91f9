/*
 * Draws the small lending card on a gradient. The variant picks one colour ramp, and border,
 * gradient and separator all take their shades from it, so they change together. The gradient is
 * an absolute layer placed before the texts, which are therefore painted over it.
 */
import { makeStyles, useTheme } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Container, ContentContainer, FooterSeparator, Header, Subtitle, Title } from './parts'

export const MiniCupoPremiumVariant = {
  primary_gradient: 'primary_gradient',
  secondary_gradient: 'secondary_gradient',
} as const
export type MiniCupoPremiumVariant = (typeof MiniCupoPremiumVariant)[keyof typeof MiniCupoPremiumVariant]

interface MiniCupoCardPremiumProps {
  title: string
  subtitle?: string
  children: ReactNode
  variant: MiniCupoPremiumVariant
  handlePress?: () => void
}

/** As `MiniCupoCard`, with light coming in from the top right. */
export function MiniCupoCardPremium({ title, subtitle, children, variant, handlePress }: MiniCupoCardPremiumProps) {
  const { colors } = useTheme().uiKit
  const styles = useStyles()
  // Only `primary_gradient` gets the kuvo ramp; the other variant gets orange. The gradient runs
  // from shade 50 at the bottom left (x 0, y 1) to shade 200 at the top right (x 1, y 0).
  const ramp = variant === MiniCupoPremiumVariant.primary_gradient ? colors.kuvo : colors.orange
  return (
    <Container onPress={handlePress} style={[styles.card, { borderColor: ramp[200] }]}>
      <LinearGradient
        colors={[ramp[50], ramp[200]]}
        start={{ x: 0, y: 1 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <ContentContainer>
        <Header>
          <Title>{title}</Title>
        </Header>
        {subtitle ? <Subtitle>{subtitle}</Subtitle> : null}
      </ContentContainer>
      <View style={styles.body}>
        <FooterSeparator style={{ backgroundColor: ramp[300] }} />
        <View>{children}</View>
      </View>
    </Container>
  )
}

/**
 * Clipping keeps the gradient inside the rounded corners that `Container` gives the card.
 */
const useStyles = makeStyles((theme) => ({
  card: { overflow: 'hidden' },
  body: { gap: theme.Spacing8 },
}))
