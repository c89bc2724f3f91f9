import { ampli } from '@kuvo/data-access-analytics'
import { GradientBox, Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { BenefitsRoutesNavigator, FeatureJourneyAuthenticatedCfRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { CAROUSEL_CARD_HEIGHT, morning } from '../frames'

/** Closes the carousel. */
export function BenefitsViewAll() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits' })
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  function open() {
    ampli.selectBenefits({ screenName: FeatureJourneyAuthenticatedCfRoutes.HOME })
    navigation.navigate(BenefitsRoutesNavigator.FEATURE_MODULE_LENDING_BENEFITS_PROFILE)
  }
  return (
    <Touchable onPress={open} style={styles.area}>
      <GradientBox
        borderWidth={2}
        borderColors={morning.border}
        bgColors={morning.ground}
        rounded={16}
        spacing={12}
        colorScheme="unstyled"
        style={styles.card}
      >
        <Text.Title>{t('carousel.view-all-title')}</Text.Title>
        <View style={styles.arrow}>
          <Icon name="right" size={16} color="contrast" intensity="strong" />
        </View>
      </GradientBox>
    </Touchable>
  )
}

const useStyles = makeStyles((theme) => ({
  area: { height: CAROUSEL_CARD_HEIGHT },
  card: {
    width: '50%',
    height: CAROUSEL_CARD_HEIGHT,
    marginHorizontal: theme.Spacing8,
    justifyContent: 'space-between',
  },
  arrow: {
    width: theme.Size32,
    height: theme.Size32,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-end',
    borderRadius: theme.BorderRadiusRound12,
    backgroundColor: theme.ColorIconPrimaryDefault,
  },
}))
