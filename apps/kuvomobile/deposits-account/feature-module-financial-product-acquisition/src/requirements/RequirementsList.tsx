import { BaseCard, Touchable } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { StepScreen } from '../layout/StepScreen'
import { useDepositsAccountNavigationContext } from '../process/ProductInformationStepperProvider'
import { Obstacle } from './Obstacle'
import { useRequirementsList } from './useRequirementsList'

/** The last page before the steps: what to have at hand, and what happens to one's data. */
export function RequirementsList() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'steps.requirements-list' })
  const list = useRequirementsList()
  const { leave } = useDepositsAccountNavigationContext()
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  if (list.obstacle) return <Obstacle kind={list.obstacle} />
  return (
    <StepScreen
      title={t('title')}
      description={t('description')}
      onBack={navigation.canGoBack() ? navigation.goBack : undefined}
      onClose={leave}
      note={
        list.isDisabled && (
          <Text.Body align="center" intensity="weak">
            {t('footer-text')}
          </Text.Body>
        )
      }
      isLoading={list.isLoading}
      disabled={list.isDisabled}
      failure={list.hasFailed && t('failed')}
      submitLabel={t('actions.submit-button')}
      onSubmit={list.onSubmit}
    >
      <View>
        {list.requirementList.map(({ image, label }, index) => (
          <View key={label} style={[styles.requirement, index > 0 && styles.line]}>
            <View style={styles.circle}>
              <Icon name={image} size={24} />
            </View>
            <Text.Body variant="large" style={styles.words}>
              {t(`requirements.${label}`)}
            </Text.Body>
          </View>
        ))}
      </View>
      <Touchable onPress={list.handleModalVisibility}>
        <BaseCard style={styles.card}>
          <View style={styles.words}>
            <Text.Title variant="subsection">{t('data-treatment.title')}</Text.Title>
            <Text.Body>{t('data-treatment.description')}</Text.Body>
            {!list.isDisabled && (
              <View style={styles.badge}>
                <Icon name={IconName.Success} size={16} color="success" />
                <Text.Body color="success">{t('data-treatment.approved')}</Text.Body>
              </View>
            )}
          </View>
          <Icon name={IconName.ChevronRight} size={24} />
        </BaseCard>
      </Touchable>
    </StepScreen>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  requirement: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12, paddingVertical: theme.Spacing12 },
  line: { borderTopWidth: 1, borderTopColor: colors.neutral[200] },
  circle: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: colors.neutral[100],
  },
  words: { flex: 1, gap: theme.Spacing4 },
  card: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12, padding: theme.Spacing20 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: theme.Spacing4,
    marginTop: theme.Spacing4,
    paddingHorizontal: theme.Spacing8,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: colors.green[200],
    borderRadius: borderRadius.sm,
    backgroundColor: colors.green[50],
  },
}))
