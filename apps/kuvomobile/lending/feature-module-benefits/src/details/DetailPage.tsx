import { MorningWall } from '@kuvo/ui-icons'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles, surface } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BenefitsComponents } from '../fragments/BenefitsComponents'

interface DetailPageProps {
  /** Without it the content brings its own way out. */
  handleClose?: () => void
  children: ReactNode
  /** What stays in reach. */
  footer?: ReactNode
}

/** The frame of a benefit's page. */
export function DetailPage({ handleClose, children, footer }: DetailPageProps) {
  const styles = useStyles()
  const { top, bottom } = useSafeAreaInsets()
  const edge = { paddingBottom: Math.max(bottom, 38) }
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <MorningWall />
      {handleClose && <BenefitsComponents.CloseButton handleClose={handleClose} />}
      <ScrollView
        {...scrollByKeyboard}
        bounces={false}
        overScrollMode="never"
        contentContainerStyle={[styles.content, !footer && edge]}
      >
        {children}
      </ScrollView>
      {footer ? <View style={[styles.footer, edge]}>{footer}</View> : null}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: surface.canvas },
  content: { flexGrow: 1, gap: theme.Spacing32, paddingTop: theme.Spacing8, paddingHorizontal: theme.Spacing24 },
  footer: { paddingTop: theme.Spacing12, paddingHorizontal: theme.Spacing24 },
}))
