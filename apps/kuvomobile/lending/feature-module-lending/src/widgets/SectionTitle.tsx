import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'

export const SectionTitle = ({ children }: { children: ReactNode }) => (
  <Text.Title variant="subsection" role="heading" style={useStyles().title}>
    {children}
  </Text.Title>
)

const useStyles = makeStyles((theme) => ({ title: { marginBottom: theme.Spacing12 } }))
