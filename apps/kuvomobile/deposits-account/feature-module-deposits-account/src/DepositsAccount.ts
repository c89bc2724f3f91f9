import { lazyScreen } from '@kuvo/util-navigation'

export const DepositsAccount = lazyScreen(() => import('./page/DepositsAccount'), 'DepositsAccount')
