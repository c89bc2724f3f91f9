/*
 * Sets a form's title as a heading with an optional description under it. Without a description no
 * Text is rendered at all, so the gap between the two doesn't leave an empty strip below the
 * title.
 */
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface FormHeadingProps {
  title: string
  description?: ReactNode
}

/** The one question of a form, and what to know for it. */
export function FormHeading({ title, description }: FormHeadingProps) {
  return (
    <View style={useStyles().heading}>
      <Text.Title variant="screen" role="heading">
        {title}
      </Text.Title>
      {description ? (
        <Text.Body variant="large" intensity="weak">
          {description}
        </Text.Body>
      ) : null}
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({ heading: { gap: spacing[4] } }))
