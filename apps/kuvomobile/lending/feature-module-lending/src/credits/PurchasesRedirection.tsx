/*
 * Draws a titled section with one button to the purchases; where it leads and what is recorded on
 * the way are left to the caller's redirectTo.
 */
import { NavButton } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SectionTitle } from '../widgets/SectionTitle'

export function PurchasesRedirection({ redirectTo }: { redirectTo: () => void }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'balance-screen' })
  return (
    <View>
      <SectionTitle>{t('labels.purchases')}</SectionTitle>
      <NavButton title={t('titles.purchases')} onPress={redirectTo} />
    </View>
  )
}
