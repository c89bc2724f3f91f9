/*
 * Shows one purchase as a card whose button requests its certificate of good standing. A success
 * marks the loan as certified in the cached list, and the card is disabled once that list comes
 * back as its props. A toast reports either outcome.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { lendingCacheKeys } from '@kuvo/shared-query-cache-keys'
import { ToastsContext } from '@kuvo/ui-components'
import { Loader } from '@kuvo/ui-kit'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { type LoanInGoodStanding, useGenerateGoodStandingCertificate } from '../data/certificates'
import { Card, Content, Header, Icon, IconWrapper, Label, Main, Subtitle, Title } from './cardParts'
import { Toast } from './Toast'

/**
 * Has to equal the key under which the loans are cached, or the update after a request finds no
 * list to change.
 */
const queryKey = lendingCacheKeys.loansInGoodStanding.all()

/** One purchase, and the way to ask for its certificate: once. */
export function ItemList({ loanId, ally, loanApprovedAmount, originationDate, ...loan }: LoanInGoodStanding) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'good-standing-certificates.card' })
  const { generateGoodStandingCertificate } = useGenerateGoodStandingCertificate(loanId)
  const { showToast, removeToast } = use(ToastsContext)
  const queryClient = useQueryClient()
  // Names the toast and the mutation alike: loan 42 gets `certificate-42`. Removing the toast
  // needs the same id that showed it.
  const id = `certificate-${loanId}`
  const tell = (type?: 'error') =>
    showToast({ id, duration: 8000, message: <Toast type={type} removeToast={() => removeToast(id)} /> })

  const { mutate, isPending } = useMutation({
    mutationKey: [id],
    mutationFn: generateGoodStandingCertificate,
    // Changes the cached list in place of fetching it again: the one loan is copied with its new
    // mark, the others stay the same objects. With no list cached the updater returns undefined,
    // and the cache is left as it is.
    onSuccess() {
      queryClient.setQueryData<LoanInGoodStanding[]>(queryKey, (loans) =>
        loans?.map((each) => (each.loanId === loanId ? { ...each, isCertified: true } : each)),
      )
      tell()
    },
    // The cache stays untouched here, so the button can be pressed again.
    onError: () => tell('error'),
  })

  const { canBeCertified, isCertified } = loan
  // With `||` an empty name gives way to the slug, which `??` would not do.
  const store = ally?.name || ally?.slug
  // If both reasons hold, the label says `certified`, since that is asked first.
  const isDisabled = !canBeCertified || isCertified
  return (
    <Card disabled={isDisabled}>
      <Header>
        <Label>{t('date', { date: getFormattedDate(originationDate, DateFormats.LARGE_DATE) })}</Label>
        {isDisabled && <Label>{t(isCertified ? 'certified' : 'not-yet')}</Label>}
      </Header>
      <Main>
        <Content>
          <Title>{store}</Title>
          <Subtitle>{formatCurrency(loanApprovedAmount)}</Subtitle>
        </Content>
        <IconWrapper
          aria-label={t('request', { store })}
          aria-busy={isPending}
          disabled={isDisabled || isPending}
          onPress={() => mutate()}
        >
          {isPending ? <Loader size="sm" /> : <Icon name={isCertified ? 'check' : 'envelope-simple'} />}
        </IconWrapper>
      </Main>
    </Card>
  )
}
