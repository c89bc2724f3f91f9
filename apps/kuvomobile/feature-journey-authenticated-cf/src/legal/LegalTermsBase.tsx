import { ItemList } from '@kuvo/ui-components'
import { ComponentColorScheme } from '@kuvo/ui-components-mobile-legacy'
import { Button, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import type { ComponentProps, ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

interface LegalTermsBaseProps {
  titleTranslationKey: string
  subtitle?: string
  items: ComponentProps<typeof ItemList>['items']
  children?: ReactNode
}

/** A list of legal documents, or of the companies that have some. */
export function LegalTermsBase({ titleTranslationKey, subtitle, items, children }: LegalTermsBaseProps) {
  const { t } = useTranslation('feature-module-profile')
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <View style={styles.header}>
        <Text.Title align="center" role="heading" style={styles.title}>
          {t(titleTranslationKey)}
        </Text.Title>
        <Button.Secondary
          size="sm"
          isSquare
          iconLeft={<Icon name="left" color="interactive" />}
          onPress={navigation.goBack}
          style={styles.back}
        />
      </View>
      <ScrollView contentContainerStyle={styles.column}>
        {subtitle ? <Text.Body variant="large">{t(subtitle)}</Text.Body> : null}
        <ItemList items={items} variant={ComponentColorScheme.WHITE} />
        {children}
      </ScrollView>
    </SafeAreaView>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  header: { minHeight: 56, justifyContent: 'center', paddingHorizontal: theme.Spacing24 },
  // Centred on the screen, not on what the button leaves.
  title: { position: 'absolute', left: 72, right: 72 },
  back: { width: theme.size[40], height: theme.size[40] },
  column: { gap: theme.Spacing16, paddingTop: theme.Spacing16, paddingHorizontal: theme.Spacing24, paddingBottom: 38 },
}))
