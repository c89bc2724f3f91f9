import { Typography } from '@kuvo/ui-components-mobile-legacy'
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

export const Container = ({ style, ...rest }: ComponentProps<typeof View>) => (
  <View {...rest} style={[styles.container, style]} />
)

export function CategoriesToggle({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'common' })
  return (
    <Typography
      role="button"
      variant="ActionSmUnderlined"
      color="ColorTextPrimaryDefault"
      onPress={onPress}
      style={styles.toggle}
    >
      {t(isOpen ? 'show-less' : 'show-more')}
    </Typography>
  )
}

const styles = StyleSheet.create({
  container: { flexGrow: 1, gap: 8, marginVertical: 2 },
  toggle: { alignSelf: 'flex-start', marginTop: 4, marginLeft: 4 },
})
