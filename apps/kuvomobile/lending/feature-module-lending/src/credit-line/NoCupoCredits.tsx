import { FirstPurchase } from '../loans/FirstPurchase'
import { ZuveriCredits } from '../loans/ZuveriCredits'

/** The credits outside the credit line. */
export const NoCupoCredits = () => (
  <>
    <FirstPurchase hideTitle={false} />
    <ZuveriCredits hideTitle={false} />
  </>
)
