import { FeatureItem } from '@kuvo/deposits-ui-components'
import { AcquisitionProductLayout } from './AcquisitionProductLayout'
import { RadioGroup } from './RadioGroup'

/** What the opening's screens share. */
export const Components = { AcquisitionProductLayout, RadioGroup, FeatureItem }
