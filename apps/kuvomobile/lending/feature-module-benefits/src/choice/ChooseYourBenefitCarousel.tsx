import { makeStyles } from '@kuvo/ui-theme'
import { FlatList } from 'react-native'
import type { MappedChallenge } from '../aggregation/items'
import type { AccomplishBenefit } from '../data/documents'
import { ChallengeStatus } from '../vocabulary/benefitEnums'
import { CAROUSEL_CONFIG } from './carouselConfig'
import { VerticalBenefitCard } from './VerticalBenefitCard'

interface ChooseYourBenefitCarouselProps {
  challenge?: Pick<MappedChallenge, 'benefits' | 'status'>
  selectedBenefit?: AccomplishBenefit
  onSelectBenefit: (benefit: AccomplishBenefit) => void
}

const { WIDTH, HEIGHT, WINDOW_SIZE } = CAROUSEL_CONFIG
const gap = 16

export function ChooseYourBenefitCarousel(props: ChooseYourBenefitCarouselProps) {
  const { challenge, selectedBenefit, onSelectBenefit } = props
  const styles = useStyles()
  const isOpen = challenge?.status === ChallengeStatus.GRANTING_USER_ACTION_REQUIRED
  return (
    <FlatList
      horizontal
      role={isOpen ? 'radiogroup' : undefined}
      data={challenge?.benefits ?? []}
      keyExtractor={({ benefit }) => benefit.id}
      extraData={selectedBenefit}
      windowSize={WINDOW_SIZE}
      showsHorizontalScrollIndicator={false}
      snapToInterval={WIDTH + gap}
      decelerationRate="fast"
      style={styles.carousel}
      contentContainerStyle={styles.cards}
      renderItem={({ item }) => (
        <VerticalBenefitCard
          benefit={item}
          disabled={!isOpen}
          isSelected={item.benefit.id === selectedBenefit?.benefit.id}
          onPress={() => onSelectBenefit(item)}
        />
      )}
    />
  )
}

const useStyles = makeStyles((theme) => ({
  // As wide as the screen, past the page's margins.
  carousel: { minHeight: HEIGHT, marginHorizontal: -theme.Spacing24 },
  cards: { gap, paddingHorizontal: theme.Spacing24 },
}))
