import { EmptyState, LoadFailed, SelectorList } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { OperatorLogo } from '../../components/OperatorLogo'
import { TopUpPage } from '../../components/TopUpPage'
import { OperatorSelectionProvider, useOperatorSelectionContext } from './OperatorSelectionContext'

export const OperatorSelection = () => (
  <OperatorSelectionProvider>
    <Selection />
  </OperatorSelectionProvider>
)

function Selection() {
  const { text } = useOperatorSelectionContext()
  return (
    <TopUpPage title={text.navTitle}>
      <Text.Title variant="screen">{text.title}</Text.Title>
      <Operators />
    </TopUpPage>
  )
}

function Operators() {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.operator-selection' })
  const { data, actions } = useOperatorSelectionContext()
  const styles = useStyles()
  if (data.isLoading) return <Skeleton rounded={16} style={styles.waiting} />
  if (data.isError) return <LoadFailed title={t('failed')} onRetry={actions.handleRetry} />
  if (data.operators.length === 0) return <EmptyState title={t('empty.title')} description={t('empty.description')} />
  return (
    <SelectorList.Root>
      <SelectorList.Items
        data={data.operators}
        keyExtractor={({ companyCode }) => companyCode}
        renderItem={(operator) => (
          <SelectorList.Item onPress={() => actions.handleSelectOperator(operator)} style={styles.row}>
            <OperatorLogo name={operator.companyName} logo={operator.companyLogo} />
            <Text.Title style={styles.name}>{operator.companyName}</Text.Title>
            <Icon name="chevron-right" size={20} color="kuvo" intensity="700" />
          </SelectorList.Item>
        )}
      />
    </SelectorList.Root>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { minHeight: 72, gap: theme.Spacing12 },
  name: { flex: 1 },
  waiting: { height: 218 },
}))
