import { BaseCard } from '@kuvo/ui-components'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { TouchableOpacity, View } from 'react-native'

interface EconomicProfileSectionProps {
  title: string
  isValid: boolean
  isExpanded: boolean
  onToggle: () => void
  children: ReactNode
}

/** A part of a form that closes, and says whether it is done. */
export function EconomicProfileSection({
  title,
  isValid,
  isExpanded,
  onToggle,
  children,
}: EconomicProfileSectionProps) {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'steps' })
  const styles = useStyles()
  return (
    <BaseCard>
      <TouchableOpacity
        role="button"
        aria-expanded={isExpanded}
        aria-label={isValid ? t('section-done', { title }) : title}
        activeOpacity={0.7}
        onPress={onToggle}
        style={styles.header}
      >
        {isValid ? (
          <Icon name={IconName.CheckCircleFilled} size={20} color="interactive" />
        ) : (
          <View style={styles.mark} />
        )}
        <Text.Title variant="body" intensity="strong" style={styles.title}>
          {title}
        </Text.Title>
        <Icon name={isExpanded ? IconName.ChevronUp : IconName.ChevronDown} size={20} />
      </TouchableOpacity>
      {isExpanded && <View style={styles.content}>{children}</View>}
    </BaseCard>
  )
}

const useStyles = makeStyles(({ uiKit: { colors }, ...theme }) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12, padding: theme.Spacing20 },
  mark: { width: 20, height: 20, borderWidth: 2, borderRadius: 10, borderColor: colors.neutral[400] },
  title: { flex: 1 },
  content: {
    gap: theme.Spacing16,
    padding: theme.Spacing20,
    borderTopWidth: 1,
    borderTopColor: colors.neutral[200],
  },
}))
