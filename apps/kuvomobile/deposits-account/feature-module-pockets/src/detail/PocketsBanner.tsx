import { GradientBox, Touchable } from '@kuvo/ui-components'
import { ScenePlant } from '@kuvo/ui-icons'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { usePocketsEvents } from '../data/usePocketsEvents'

/** For a pocket that is still empty: how it begins to earn. */
export function PocketsBanner({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.banner' })
  const { POCKETS_BANNER_SHOWN } = usePocketsEvents()
  const tell = useEffectEvent(POCKETS_BANNER_SHOWN)
  useEffect(() => tell(), [])
  const styles = useStyles()
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <GradientBox rounded={16} style={styles.box}>
        <ScenePlant width={54} height={44} />
        <View style={styles.column}>
          <View style={styles.title}>
            <Text.Title>{t('title')}</Text.Title>
            <Icon name={IconName.ChevronRight} size={20} color="interactive" />
          </View>
          <Text.Body>{t('description')}</Text.Body>
        </View>
      </GradientBox>
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  card: { width: '100%', overflow: 'hidden', borderRadius: theme.border.radius.round[12] },
  box: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing8,
    padding: theme.Spacing16,
    backgroundColor: theme.color.background.info.weaker,
  },
  column: { flex: 1, alignItems: 'flex-start', gap: theme.Spacing4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing8 },
}))
