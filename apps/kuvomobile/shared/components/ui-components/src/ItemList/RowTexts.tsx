/*
 * Stacks a row's title over its description. A null or empty description adds no element, so it
 * leaves no gap below the title.
 */
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

interface RowTextsProps {
  title?: string
  description?: string | null
}

/** What a row is about, left of its mark. */
export function RowTexts({ title, description }: RowTextsProps) {
  return (
    <View style={useStyles().texts}>
      <Typography variant="TitleMdDefault" color="ColorTextBaseStrong">
        {title}
      </Typography>
      {description ? (
        <Typography variant="BodySmDefault" color="ColorTextBaseDefault">
          {description}
        </Typography>
      ) : null}
    </View>
  )
}

/**
 * `flex: 1` takes the width that the mark leaves, so a long text wraps and doesn't push the mark
 * out of the row.
 */
const useStyles = makeStyles((theme) => ({ texts: { flex: 1, gap: theme.Spacing4 } }))
