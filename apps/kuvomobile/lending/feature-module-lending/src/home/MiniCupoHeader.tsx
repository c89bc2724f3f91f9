/*
 * Shows a label and the remaining credit in one centred row. The amount and the line's state come
 * from the lending state, while the caller says whether the page is scrolled, which sets off the
 * change of shadow.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { CupoState } from '@kuvo/shared-state'
import { Transition, Typography } from '@kuvo/ui-components-mobile-legacy'
import { KuvoV2Light, makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/**
 * Android draws its shadow from elevation and iOS from shadowOpacity, so both are animated. The
 * header's style starts both at 0, which leaves it flat until the page is scrolled.
 */
const scrolledElevation = 10
const scrolledShadowOpacity = 0.15

/** The available credit in one line, at the screen's top edge; it rises while the page scrolls under it. */
export function MiniCupoHeader({ isScrolled = false }: { isScrolled?: boolean }) {
  const { t } = useTranslation('feature-module-lending')
  const { state, remainingBalance } = useAppSelector(({ lending }) => lending.kuvoCupo)
  // The header reaches under the status bar, so the inset is added to its own 12: an inset of 47
  // gives a padding of 59 above the text.
  const { top } = useSafeAreaInsets()
  const styles = useStyles()
  // Without an AVAILABLE line the header takes no room at all, and its padding for the top inset
  // goes with it.
  if (state.value !== CupoState.AVAILABLE) return null
  return (
    <Transition
      animation={{ elevation: scrolledElevation, shadowOpacity: scrolledShadowOpacity }}
      animate={isScrolled}
      duration={200}
      style={[styles.header, { paddingTop: top + 12 }]}
    >
      <Typography variant="BodyLgDefault" color="ColorTextPrimaryDefault">
        {`${t('mini-cupo.available.label')}  `}
      </Typography>
      <Typography variant="TitleLgDefault" color="ColorTextBaseStrong">
        {formatCurrency(remainingBalance)}
      </Typography>
    </Transition>
  )
}

const useStyles = makeStyles((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: theme.Spacing12,
    backgroundColor: KuvoV2Light.ColorBackgroundBaseStrong,
    elevation: 0,
    shadowOpacity: 0,
    shadowColor: theme.ColorBackgroundInvertDefault,
    shadowRadius: theme.Spacing4,
    shadowOffset: { width: theme.Size2, height: theme.Size2 },
  },
}))
