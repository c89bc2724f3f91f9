import { Button } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'

interface ButtonFragmentProps {
  title?: string
  handlePress?: () => void
}

/** The one thing to do on a benefit's page; without a title it pays. */
export function ButtonFragment({ title, handlePress }: ButtonFragmentProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.common' })
  return (
    <Button.Primary isFullWidth onPress={() => handlePress?.()}>
      {title || t('make-payment')}
    </Button.Primary>
  )
}
