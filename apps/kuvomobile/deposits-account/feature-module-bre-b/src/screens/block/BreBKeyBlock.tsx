import { useTranslation } from 'react-i18next'
import { KeyChangeSheet } from '../../zone/KeyChangeSheet'
import { BreBKeyBlockProvider, useBreBKeyBlockContext } from './BreBKeyBlockContext'

/** Stops a key: it takes no money until it is unblocked. */
export const BreBKeyBlock = () => (
  <BreBKeyBlockProvider>
    <Content />
  </BreBKeyBlockProvider>
)

function Content() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b-key-block' })
  return <KeyChangeSheet sheet={useBreBKeyBlockContext()} t={t} />
}
