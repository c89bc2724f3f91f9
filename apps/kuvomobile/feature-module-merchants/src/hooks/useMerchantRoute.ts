import { useKuvoRoute } from '@kuvo/util-navigation'

interface MerchantParams {
  merchantSlug?: string
  /** As the opener knows it, often in small letters: it stands there until the merchant has come. */
  storeName?: string
  ampliParams?: { shouldNotFireEvent?: boolean }
}

/** Tells merchants' pages apart: one that is opened from another lies above it. */
export const merchantIdOf = ({ params }: { params?: MerchantParams }) => params?.merchantSlug

/** What a merchant's page was opened with. */
export const useMerchantRoute = () => useKuvoRoute<MerchantParams | undefined>().params ?? {}
