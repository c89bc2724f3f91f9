import { useCreditLoad } from '@kuvo/shared-feature-lending'
import { useMutation } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { Box, Column, Description, Label, RepayButton, RepayIcon } from './RepayBox'

/** After a payment, until the debt is known anew: nobody is asked for the same money again. */
export function DebtUpdating({ border }: { border: boolean }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'repay.updating' })
  const { reload } = useCreditLoad()
  const loading = useMutation({ mutationFn: reload })
  return (
    <Box border={border} clickable={false} handlePress={() => {}}>
      <Column>
        <RepayIcon kind="usual" />
      </Column>
      <Column flex={1}>
        <Label>{t('label')}</Label>
        <Description>{t('description')}</Description>
      </Column>
      <Column start={false}>
        <RepayButton isLoading={loading.isPending} onPress={() => loading.mutate()}>
          {t('button')}
        </RepayButton>
      </Column>
    </Box>
  )
}
