import { Header } from '@kuvo/ui-components-mobile'
import { Button, Icon, type IconName, Logo, Text } from '@kuvo/ui-kit'
import { colors, makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { ScreenLayout } from '../layout/ScreenLayout'

interface SummaryLayoutProps {
  titleIcon: IconName
  title: string
  label: string
  /** Written out already. */
  amount: string
  description: ReactNode
  instructionsComponent: ReactNode
  securityInformationCard: ReactNode
  termsAndConditions: ReactNode
  actionLabel: string
  handleContinue: () => void
}

export function SummaryLayout({
  titleIcon,
  title,
  label,
  amount,
  description,
  instructionsComponent,
  securityInformationCard,
  termsAndConditions,
  actionLabel,
  handleContinue,
}: SummaryLayoutProps) {
  const styles = useStyles()
  return (
    <ScreenLayout
      withScrollView
      isVerticalAlign={false}
      header={
        <Header.Root>
          <Header.MainContent>
            <Logo.Primary size="xs" />
          </Header.MainContent>
        </Header.Root>
      }
      footer={
        <>
          {termsAndConditions}
          <Button.Primary isFullWidth onPress={handleContinue}>
            {actionLabel}
          </Button.Primary>
        </>
      }
    >
      <View style={styles.body}>
        <View style={styles.title}>
          <Icon name={titleIcon} size={48} intensity="strong" />
          <Text.Display intensity="strong" role="heading">
            {title}
          </Text.Display>
        </View>
        <View style={styles.amount}>
          <Text.Title variant="body">{label}</Text.Title>
          <View style={styles.sunlight}>
            <Text.Display variant="large" intensity="strong" numberOfLines={1} adjustsFontSizeToFit>
              {amount}
            </Text.Display>
          </View>
          {description}
        </View>
        {instructionsComponent}
        {securityInformationCard}
      </View>
    </ScreenLayout>
  )
}

const useStyles = makeStyles((theme) => ({
  body: { gap: theme.Spacing32, paddingTop: theme.Spacing16, paddingBottom: theme.Spacing24 },
  title: { gap: theme.Spacing16 },
  amount: { gap: theme.Spacing8, alignItems: 'flex-start' },
  // Good news is light that falls on the words; it reaches a little beyond them.
  sunlight: {
    marginHorizontal: -6,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 8,
    backgroundColor: colors.orange[100],
  },
}))
