import { LoadFailed, Touchable } from '@kuvo/ui-components'
import { Button, Loader, Text, useSheetAttention } from '@kuvo/ui-kit'
import { PageBehind, Veil } from '@kuvo/ui-primitives'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { KUVO_INFORMATION } from '@kuvo/util-contact-channels'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { openURLExternally } from '@kuvo/utils'
import { type ComponentRef, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useGetPersonalDataTreatmentContent } from '../hooks/queries'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'
import { isReadable, TaggedNode } from './Tag'

/** What happens to somebody's data, over the list that wants their leave. Only what was there to read can be accepted. */
export function DataTreatment() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'data-treatment' })
  const treatment = useGetPersonalDataTreatmentContent()
  const hasText = treatment.data?.content.some(isReadable) ?? false
  const { acceptDataTreatment, events } = useDepositsAccountNavigationContext()
  const { goBack } = useKuvoNavigation()
  const { top, bottom } = useSafeAreaInsets()
  const styles = useStyles()
  const card = useRef<ComponentRef<typeof View>>(null)
  useSheetAttention(true, card)

  function openPolicy() {
    events.SELECT_PRIVACY_POLICY()
    void openURLExternally(KUVO_INFORMATION.privacyPolicy)
  }
  function accept() {
    acceptDataTreatment()
    goBack()
  }
  return (
    <View style={[styles.page, { paddingTop: top + styles.card.padding }]}>
      <PageBehind onPress={goBack}>
        <Veil />
      </PageBehind>
      <View
        ref={card}
        role="dialog"
        tabIndex={-1}
        aria-modal
        aria-label={t('title')}
        style={[styles.card, { paddingBottom: bottom + styles.card.padding }]}
      >
        {treatment.isLoadingError || (treatment.data && !hasText) ? (
          <LoadFailed onRetry={treatment.refetch} />
        ) : (
          <ScrollView stickyHeaderIndices={treatment.data?.titleIndexes} contentContainerStyle={styles.text}>
            <Text.Title variant="section">{t('title')}</Text.Title>
            <Touchable role="link" onPress={openPolicy}>
              <Text.Interactive color="interactive">{t('policy')}</Text.Interactive>
            </Touchable>
            {treatment.data?.content.map((node, index) => (
              <TaggedNode key={index} {...node} />
            ))}
            {treatment.isPending && <Loader />}
          </ScrollView>
        )}
        <View style={styles.actions}>
          <Button.Primary isFullWidth disabled={!hasText} onPress={accept}>
            {t('accept')}
          </Button.Primary>
          <Button.Ghost isFullWidth onPress={() => goBack()}>
            {t('close')}
          </Button.Ghost>
        </View>
      </View>
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  page: { flex: 1, justifyContent: 'flex-end' },
  card: {
    flexShrink: 1,
    gap: theme.Spacing16,
    padding: theme.Spacing24,
    borderTopLeftRadius: borderRadius['2xl'],
    borderTopRightRadius: borderRadius['2xl'],
    backgroundColor: colors.neutral[50],
    boxShadow: elevation.sheet,
    outlineColor: 'transparent',
  },
  text: { gap: theme.Spacing12 },
  actions: { gap: theme.Spacing8 },
}))
