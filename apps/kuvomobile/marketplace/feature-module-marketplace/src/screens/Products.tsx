import { Input } from '@kuvo/ui-components-mobile-legacy'
import { Button } from '@kuvo/ui-kit'
import { useTheme } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'

const cases = { 'Case 1': '616', 'Case 2': '1452', 'Case 3': '1', 'Case 4': '1457' }

/** For developers: any product by its id. */
export function Products() {
  const navigation = useKuvoNavigation()
  const theme = useTheme()
  const [id, setId] = useState('')
  const open = (productId: string) =>
    navigation.navigate(Routes.FEATURE_MODULE_MARKETPLACE_MAIN, {
      screen: Routes.FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL,
      params: { productId, ampliParams: { shouldNotFireEvent: true } },
    })
  const group = { gap: theme.Spacing16 }
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1, gap: theme.Spacing32, padding: theme.Spacing24, paddingTop: 64 }}>
      <View style={group}>
        <Input placeholder="Product ID" autoCapitalize="none" value={id} onChangeText={setId} />
        <Button.Primary isFullWidth onPress={() => open(id)}>
          Submit
        </Button.Primary>
      </View>
      <View style={group}>
        {Object.entries(cases).map(([name, productId]) => (
          <Button.Secondary key={name} isFullWidth onPress={() => open(productId)}>
            {name}
          </Button.Secondary>
        ))}
      </View>
    </ScrollView>
  )
}
