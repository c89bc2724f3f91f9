import { useTranslation } from 'react-i18next'
import { KeyChangeSheet } from '../../zone/KeyChangeSheet'
import { BreBKeyUnblockProvider, useBreBKeyUnblockContext } from './BreBKeyUnblockContext'

/** Lets a blocked key take money again. */
export const BreBKeyUnblock = () => (
  <BreBKeyUnblockProvider>
    <Content />
  </BreBKeyUnblockProvider>
)

function Content() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b-key-unblock' })
  return <KeyChangeSheet sheet={useBreBKeyUnblockContext()} t={t} />
}
