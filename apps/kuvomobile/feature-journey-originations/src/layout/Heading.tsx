/*
 * Stacks a stage's title over its optional description; without one, the title stands alone. The
 * title carries the heading role, so screen readers can announce it as a heading.
 */
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

/** What a stage asks for, and what to know for it. */
export const Heading = ({ title, description }: { title: string; description?: ReactNode }) => (
  <View style={useStyles().heading}>
    <Text.Title variant="screen" role="heading">
      {title}
    </Text.Title>
    {description && (
      <Text.Body variant="large" intensity="weak">
        {description}
      </Text.Body>
    )}
  </View>
)

const useStyles = makeStyles((theme) => ({ heading: { gap: theme.Spacing8 } }))
