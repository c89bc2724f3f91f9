import { Icon, SilentIcons, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface WordsProps {
  children?: ReactNode
}

export const Caption = ({ children }: WordsProps) => <Text.Body intensity="strong">{children}</Text.Body>

export const BlueCaption = ({ children }: WordsProps) => (
  <Text.Body color="interactive" intensity="strong">
    {children}
  </Text.Body>
)

export const Title = ({ children }: WordsProps) => (
  <Text.Title variant="screen" role="heading">
    {children}
  </Text.Title>
)

export const SectionTitle = ({ children }: WordsProps) => <Text.Title variant="section">{children}</Text.Title>

interface DescriptionItemProps extends WordsProps {
  icon: string
}

/** One thing to know about a benefit. */
export function BenefitDescriptionItem({ icon, children }: DescriptionItemProps) {
  const styles = useStyles()
  return (
    <View style={styles.item}>
      <SilentIcons value>
        <Icon name={icon} />
      </SilentIcons>
      <Text.Body variant="large" intensity="strong" style={styles.text}>
        {children}
      </Text.Body>
    </View>
  )
}

export const Item = ({ icon, text }: { icon: string; text: string }) => (
  <BenefitDescriptionItem icon={icon}>{text}</BenefitDescriptionItem>
)

const useStyles = makeStyles((theme) => ({
  item: { flexDirection: 'row', gap: theme.Spacing16 },
  text: { flex: 1 },
}))
