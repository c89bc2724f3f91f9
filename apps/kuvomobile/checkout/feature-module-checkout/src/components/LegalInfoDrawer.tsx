import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { Touchable } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { BottomSheetModalComponent, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { CONFIG_LEGALS } from '@kuvo/util-contact-channels'
import { openURLExternally } from '@kuvo/utils'
import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

export const LEGAL_ICON_SIZE = 16
export const LEGAL_ICON_GAP = 4

/** Who answers for what is sold here, behind a small mark beside the product's name. */
export function LegalInfoDrawer() {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.legal-info' })
  const styles = useStyles()
  const sheet = useRef<BottomSheetModal>(null)
  const items = [
    { title: t('consumer-authority'), url: CONFIG_LEGALS.sic_url },
    { title: t('company', { name: CONFIG_LEGALS.legal_name, taxId: CONFIG_LEGALS.nit }), url: CONFIG_LEGALS.web },
  ]
  return (
    <>
      <Touchable aria-label={t('open')} onPress={() => sheet.current?.present()} style={styles.mark}>
        <Icon name={IconName.Info} size={LEGAL_ICON_SIZE} />
      </Touchable>
      <BottomSheetModalComponent ref={sheet} dismissible showBackdrop enableDynamicSizing>
        <View style={styles.list}>
          <Text.Title variant="section">{t('title')}</Text.Title>
          {items.map(({ title, url }) => (
            <View key={url} style={styles.item}>
              <Text.Title variant="group">{title}</Text.Title>
              <Text.Interactive color="interactive" role="link" onPress={() => openURLExternally(url)}>
                {url.replace(/^https?:\/\//, '')}
              </Text.Interactive>
            </View>
          ))}
        </View>
      </BottomSheetModalComponent>
    </>
  )
}

const useStyles = makeStyles(() => ({
  mark: { marginLeft: LEGAL_ICON_GAP },
  list: { gap: 16 },
  item: { gap: 4 },
}))
