import { BottomPanel } from '@kuvo/ui-components'
import { makeStyles, surface } from '@kuvo/ui-theme'
import { StatusBar } from 'expo-status-bar'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StartCarousel } from './carousel/StartCarousel'
import type { CarouselVisit } from './carousel/useCarouselVisit'

interface StartLayoutProps {
  visit: CarouselVisit
  /** The ways in. */
  children: ReactNode
}

/** The promises above, the ways in below, within a thumb's reach. */
export function StartLayout({ visit, children }: StartLayoutProps) {
  const styles = useStyles()
  return (
    <View style={styles.page}>
      <StatusBar style="light" />
      <View style={styles.carousel}>
        <StartCarousel key={visit.number} {...visit.carousel} />
      </View>
      <BottomPanel style={styles.panel}>{children}</BottomPanel>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: surface.canvas },
  carousel: { flex: 1 },
  panel: {
    marginTop: -theme.Spacing24,
    paddingHorizontal: theme.Spacing16,
    borderTopLeftRadius: theme.Spacing24,
    borderTopRightRadius: theme.Spacing24,
  },
}))
