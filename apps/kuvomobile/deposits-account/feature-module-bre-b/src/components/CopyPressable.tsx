import { Touchable } from '@kuvo/ui-components'
import { Icon, IconName } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { useCopyKey } from './useCopyKey'

export function CopyPressable({ keyValue }: { keyValue: string }) {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.copy' })
  const copy = useCopyKey()
  return (
    <Touchable aria-label={t('copy')} onPress={() => void copy(keyValue)} style={useStyles().tile}>
      <Icon name={IconName.Copy} color="interactive" />
    </Touchable>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors } }) => ({
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.md,
    backgroundColor: colors.kuvo[50],
  },
}))
