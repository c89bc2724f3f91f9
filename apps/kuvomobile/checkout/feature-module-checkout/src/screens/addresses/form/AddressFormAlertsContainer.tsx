/*
 * Shows an alert when an address couldn't be saved, worded for a new address or for a changed one.
 * Without an error the column is still drawn, but empty.
 */
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View, type ViewProps } from 'react-native'
import { Alert } from '../../../components/Alert'

interface AddressFormAlertsContainerProps extends Omit<ViewProps, 'children'> {
  hasSubmitError: boolean
  isEditMode: boolean
}

export function AddressFormAlertsContainer({
  hasSubmitError,
  isEditMode,
  style,
  ...rest
}: AddressFormAlertsContainerProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.address-management-form.alerts' })
  // Names a pair of texts: the title and the description are both looked up below this key.
  const key = isEditMode ? 'update-address-error-message' : 'add-address-error-message'
  // The caller's style comes last, so it wins over the column's own.
  return (
    <View {...rest} style={[useStyles().column, style]}>
      {hasSubmitError && (
        <Alert variant="error">
          <Alert.Title>{t(`${key}.title`)}</Alert.Title>
          <Alert.Description>{t(`${key}.description`)}</Alert.Description>
        </Alert>
      )}
    </View>
  )
}

const useStyles = makeStyles(() => ({ column: { gap: 12 } }))
