import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { Button, snackbar } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { MappedChallenge } from '../aggregation/items'
import { overwriteChallengeStatusChooseYourBenefit } from '../aggregation/overrides'
import { markBenefitAsChosen } from '../aggregation/useChosenBenefit'
import type { AccomplishBenefit } from '../data/documents'
import { usePrizeText } from '../granting/usePrizeText'
import { type Taken, useTakePrize } from '../granting/useTakePrize'
import { useWhenFocused } from '../granting/useWhenFocused'
import { BenefitDefinitionType } from '../vocabulary/benefitEnums'
import { BenefitConfirmationModal } from './BenefitConfirmationModal'
import { ChoiceHeading } from './ChoiceHeading'
import { ChooseYourBenefitCarousel } from './ChooseYourBenefitCarousel'

/** One benefit can be taken; the page then shows it as its owner's. */
export function ChooseYourBenefitGrantingUserActionRequired({ challenge }: { challenge: MappedChallenge }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.choice.selection' })
  const styles = useStyles()
  const navigation = useKuvoNavigation()
  const sheet = useRef<BottomSheetModal>(null)
  const [selected, setSelected] = useState<AccomplishBenefit>()
  const takePrize = useTakePrize(challenge, markBenefitAsChosen)
  const nameOf = usePrizeText()

  const show = useWhenFocused((taken: Taken) => {
    if ('changed' in taken) return navigation.setParams({ challenge: taken.changed, type: taken.changed.type })
    const { benefit, expiresAt } = taken.prize
    if (benefit.id !== selected?.benefit.id) snackbar({ description: t('earlier'), position: 'top' })
    const type = benefit.type.toLowerCase()
    const won = overwriteChallengeStatusChooseYourBenefit(challenge, type)
    navigation.setParams({ challenge: { ...won, benefitExpiresAt: expiresAt ?? undefined }, type })
  })

  async function take() {
    const taken = selected && (await takePrize(selected))
    if (taken) show(taken)
  }

  return (
    <View style={styles.block}>
      <ChoiceHeading caption={t('caption')} title={t('title')} />
      <ChooseYourBenefitCarousel challenge={challenge} selectedBenefit={selected} onSelectBenefit={setSelected} />
      <View style={styles.buttons}>
        <Button.Primary isFullWidth disabled={!selected} onPress={() => sheet.current?.present()}>
          {t('choose')}
        </Button.Primary>
      </View>
      <BenefitConfirmationModal
        ref={sheet}
        benefit={selected ? nameOf(selected) : ''}
        isMoreCredit={selected?.benefit.type === BenefitDefinitionType.CREDIT_LINE_INCREASE}
        onConfirm={take}
      />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  block: { gap: theme.Spacing24 },
  buttons: { flexDirection: 'row', justifyContent: 'center' },
}))
