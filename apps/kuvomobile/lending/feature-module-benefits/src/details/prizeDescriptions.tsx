import { DescriptionBlock } from './DescriptionBlock'
import type { DescriptionInput } from './descriptionOf'
import { termsOf } from './termsOf'

/** What to know about a prize that one has. */
export const AccomplishedGranted = (props: DescriptionInput) => (
  <DescriptionBlock
    {...props}
    family="granted"
    hasMaximum
    rows={[
      ['currency-exchange', 'details-description-1'],
      ['currency-circle-dollar', 'details-description-2'],
      ['event-upcoming', 'details-description-3'],
    ]}
    terms={termsOf(props)}
  />
)

/** … and about one that was used, or is over. */
export const AccomplishedRedeemed = (props: DescriptionInput) => (
  <DescriptionBlock
    {...props}
    family="redeemed"
    rows={[
      ['currency-exchange', 'details-description-1'],
      ['event-upcoming', 'details-description-2'],
    ]}
    terms={false}
  />
)
