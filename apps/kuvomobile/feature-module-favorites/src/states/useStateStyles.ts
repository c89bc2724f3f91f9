import { makeStyles } from '@kuvo/ui-theme'

/** Of a state that says one thing and offers one step. */
export const useStateStyles = makeStyles((theme) => ({
  page: { flex: 1, gap: theme.Spacing24, padding: theme.Spacing24 },
  words: { flex: 1, justifyContent: 'center', alignItems: 'flex-start', gap: theme.Spacing12 },
}))
