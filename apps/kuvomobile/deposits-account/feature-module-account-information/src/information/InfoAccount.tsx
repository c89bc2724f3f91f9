import { FogafinLogo, SFCLogo, Sheet } from '@kuvo/deposits-ui-components'
import { useOpenSavings } from '@kuvo/shared-feature-deposits-account'
import { Logo } from '@kuvo/ui-components-mobile'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/** Who keeps the savings, and who watches over them. */
export function InfoAccount() {
  const { t } = useTranslation('feature-module-account-information', { keyPrefix: 'info-account' })
  const openSavings = useOpenSavings()
  const styles = useStyles()
  return (
    <Sheet label={t('title')} isCentred onLeave={openSavings}>
      <Logo.CF size="sm" />
      <Text.Title variant="section">{t('title')}</Text.Title>
      <Text.Body>{t('subtitle')}</Text.Body>
      <View style={styles.marks}>
        <SFCLogo style={styles.supervisor} />
        <FogafinLogo style={styles.insurer} />
      </View>
      <Button.Primary isFullWidth onPress={openSavings}>
        {t('button.go-back')}
      </Button.Primary>
    </Sheet>
  )
}

const useStyles = makeStyles((theme) => ({
  marks: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing16 },
  supervisor: { flex: 1.5, height: 32 },
  insurer: { flex: 1, height: 32 },
}))
