import { Checkbox, Loader, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface CartSelectAllNewProps {
  isAllSelected: boolean
  onToggle: () => void
  isLoading?: boolean
}

export function CartSelectAllNew({ isAllSelected, onToggle, isLoading = false }: CartSelectAllNewProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.cart-select-all-new' })
  return (
    <View style={useStyles().row}>
      <Text.Title variant="group" testID="test-select-all-label">
        {t('label')}
      </Text.Title>
      {isLoading ? (
        <Loader size="sm" testID="test-select-all-loader" />
      ) : (
        <Checkbox
          aria-label={t('label')}
          testID="test-select-all-checkbox"
          value={isAllSelected}
          onValueChange={onToggle}
        />
      )}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  // Its box stands above those of the rows' totals.
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: theme.Spacing32 },
}))
