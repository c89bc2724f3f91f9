import { Header as HeaderBar, NavigationButton } from '@kuvo/ui-components-mobile-legacy'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'

const look = { size: 'sm', colorScheme: 'white', variant: 'filled' } as const

interface BarProps {
  onBack?: () => void
  /** At the other end. */
  Action?: ReactNode
}

const Bar = ({ onBack, Action }: BarProps) => (
  <HeaderBar.Root style={styles.apart}>
    <HeaderBar.LeftContent>
      {onBack && <NavigationButton icon="left" {...look} onPress={() => onBack()} />}
    </HeaderBar.LeftContent>
    <HeaderBar.RightContent>{Action}</HeaderBar.RightContent>
  </HeaderBar.Root>
)

export const Header = ({ onBack, onClose }: { onBack?: () => void; onClose?: () => void }) => (
  <Bar onBack={onBack} Action={onClose && <NavigationButton icon="close" {...look} onPress={() => onClose()} />} />
)

export function DocumentHeader({ onBack, onShare }: { onBack?: () => void; onShare?: () => void }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'statements.viewer' })
  return (
    <Bar
      onBack={onBack}
      Action={
        onShare && <NavigationButton icon="download" aria-label={t('download')} {...look} onPress={() => onShare()} />
      }
    />
  )
}

const styles = StyleSheet.create({ apart: { justifyContent: 'space-between' } })
