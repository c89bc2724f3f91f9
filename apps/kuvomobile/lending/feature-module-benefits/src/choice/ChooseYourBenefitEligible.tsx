import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import type { MappedChallenge } from '../aggregation/items'
import { useBenefitTexts } from '../texts/useBenefitTexts'
import { ChoiceHeading } from './ChoiceHeading'
import { ChooseYourBenefitCarousel } from './ChooseYourBenefitCarousel'

/** The benefits of a choice that isn't open yet, or any more. */
export function ChooseYourBenefitEligible({ challenge }: { challenge: MappedChallenge }) {
  const text = useBenefitTexts(`choice.${challenge.type.toLowerCase()}.eligible.blocked.transactions`, 'choice.locked')
  const styles = useStyles()
  return (
    <View style={styles.block}>
      <ChoiceHeading caption={text('caption')} title={text('title-selection-benefits')} />
      <ChooseYourBenefitCarousel challenge={challenge} onSelectBenefit={() => {}} />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({ block: { gap: theme.Spacing24 } }))
