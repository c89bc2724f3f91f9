import { Text } from '@kuvo/ui-kit'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface SectionProps {
  title: string
  description?: string
  children: ReactNode
}

export const Section = ({ title, description, children }: SectionProps) => (
  <View style={{ gap: 12 }}>
    <View>
      <Text.Title variant="subsection" role="heading">
        {title}
      </Text.Title>
      {description ? <Text.Body>{description}</Text.Body> : null}
    </View>
    {children}
  </View>
)
