import { useAuth } from '@kuvo/shared-state'
import { Text } from '@kuvo/ui-kit'
import { useTheme } from '@kuvo/ui-theme'
import { interpolateField } from './interpolateField'

/** It may greet people by their first name. */
export function CarouselTitle({ children }: { children: string | null }) {
  const theme = useTheme()
  const title = interpolateField(children, { name: useAuth().firstName })
  if (!title) return null
  return (
    <Text.Title
      variant="subsection"
      intensity="strong"
      style={{ flexShrink: 1, marginLeft: theme.Spacing16, marginBottom: theme.Spacing16 }}
    >
      {title}
    </Text.Title>
  )
}
