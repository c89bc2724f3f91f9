/*
 * Draws the bar at the top of a page: a back button, then a title and an address, each left out
 * when empty. Going back is handled here through the navigation hook, so callers pass no handler
 * for it.
 */
import { Header as HeaderFrame, NavigationButton, Typography } from '@kuvo/ui-components-mobile-legacy'
import { KuvoV2Light, makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'

interface HeaderProps {
  /** Empty where the page below brings its own. */
  title: string
  /** The address of the page below, for whoever wants to know whose it is. */
  url?: string
  /**
   * Makes the bar's ground transparent, so what lies behind it shows through; nothing else
   * changes. It is off unless given.
   */
  isCF?: boolean
}

/** The top of the profile's pages. */
export function Header({ title, url, isCF = false }: HeaderProps) {
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  // A long address is cut to one line so that it can't make the bar taller; the title has no such
  // limit here.
  return (
    <HeaderFrame.Root style={isCF ? styles.clear : styles.filled}>
      <HeaderFrame.LeftContent>
        <NavigationButton
          icon="left"
          size="sm"
          colorScheme="primary"
          variant="subtle"
          onPress={() => navigation.goBack()}
        />
      </HeaderFrame.LeftContent>
      <HeaderFrame.MainContent>
        {title ? (
          <Typography theme={KuvoV2Light} variant="TitleMdDefault" color="ColorTextBaseStrong" role="heading">
            {title}
          </Typography>
        ) : null}
        {url ? (
          <Typography
            theme={KuvoV2Light}
            variant="TitleXsDefault"
            color="ColorTextBaseWeak"
            numberOfLines={1}
            style={styles.url}
          >
            {url}
          </Typography>
        ) : null}
      </HeaderFrame.MainContent>
      <HeaderFrame.RightContent />
    </HeaderFrame.Root>
  )
}

/**
 * `clear` and `filled` exclude each other: the bar gets one of them, by `isCF`.
 */
const useStyles = makeStyles((theme) => ({
  clear: { backgroundColor: 'transparent' },
  filled: { backgroundColor: theme.color.background.neutral.weakest },
  url: { textAlign: 'center' },
}))
