import { FogafinLogo, SFCLogo } from '@kuvo/deposits-ui-components'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** Whose account it is, who supervises them, and who insures the money. */
export function Footer({ style, ...rest }: ComponentProps<typeof View>) {
  const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'footer' })
  const styles = useStyles()
  return (
    <View {...rest} style={[styles.band, style]}>
      <Text.Legal align="center">{t('company-name')}</Text.Legal>
      <View style={styles.marks}>
        <SFCLogo style={styles.supervisor} />
        <FogafinLogo style={styles.insurer} />
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  band: {
    alignItems: 'center',
    gap: theme.Spacing8,
    paddingVertical: theme.Spacing16,
    paddingHorizontal: theme.Spacing24,
    borderBottomWidth: 1,
    borderColor: theme.color.background.neutral.default,
    backgroundColor: theme.color.background.neutral.strong,
  },
  marks: { width: '100%', flexDirection: 'row', justifyContent: 'center', gap: theme.Spacing24 },
  supervisor: { width: '45%', height: 36 },
  insurer: { width: '30%', height: 36 },
}))
