import { Button, Modal, Typography } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps, ReactNode } from 'react'
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

type Box = ComponentProps<typeof View>

export const EducationalScreenContainer = (props: ComponentProps<typeof SafeAreaView>) => (
  <SafeAreaView {...props} style={useStyles().screen} />
)

/** Inset, unless its content draws up to the edges. */
export function EducationalScreenContent({ isFullWidth, ...rest }: Box & { isFullWidth: boolean }) {
  const styles = useStyles()
  return <View {...rest} style={[styles.content, !isFullWidth && styles.inset]} />
}

export const EducationalContainer = (props: Box) => <View {...props} style={useStyles().title} />

export const ModalButton = (props: ComponentProps<typeof Button>) => <Button size="lg" {...props} />

export const EducationalBannerHeader = ({ title }: { title?: string }) => (
  <Modal.Header>
    {title && (
      <EducationalContainer>
        <Typography role="heading" variant="HeadlineLgStrong" color="ColorTextBaseStrong">
          {title}
        </Typography>
      </EducationalContainer>
    )}
  </Modal.Header>
)

export function EducationalBannerContent({ children }: { children: ReactNode }) {
  const styles = useStyles()
  return (
    <Modal.Content style={styles.body} contentContainerStyle={styles.sections}>
      {children}
    </Modal.Content>
  )
}

interface FooterProps {
  textFooter: string
  onPressAction: () => void
  children?: ReactNode
}

export const EducationalBannerFooter = ({ textFooter, onPressAction, children }: FooterProps) => (
  <Modal.Footer style={useStyles().footer}>
    {children}
    <ModalButton onPress={onPressAction}>{textFooter}</ModalButton>
  </Modal.Footer>
)

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flex: 1 },
  inset: { paddingHorizontal: theme.Spacing24 },
  title: { marginTop: theme.Spacing8 },
  body: { flexGrow: 1 },
  sections: { gap: theme.Spacing24, paddingBottom: theme.Spacing24 },
  footer: { marginTop: theme.Spacing8, paddingBottom: theme.Spacing16 },
}))
