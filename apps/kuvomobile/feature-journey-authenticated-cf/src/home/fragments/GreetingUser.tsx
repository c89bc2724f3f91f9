import { Touchable } from '@kuvo/ui-components'
import { Avatar, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { getGreeting } from '@kuvo/util-dates'
import { FeatureProfileRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { capitalizeFullName } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

export function GreetingUser({ name = '' }: { name?: string }) {
  const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'greeting' })
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <Avatar.Initials name={name.toLowerCase()} color="neutral" style={styles.avatar} />
      <View style={styles.words}>
        <Text.Body variant="large">{`${getGreeting()},`}</Text.Body>
        <Text.Title variant="subsection" intensity="strong" role="heading" numberOfLines={1}>
          {capitalizeFullName(name)}
        </Text.Title>
      </View>
      <Touchable
        testID="settings-button"
        aria-label={t('profile')}
        hitSlop={12}
        onPress={() => navigation.navigate(FeatureProfileRoutes.FEATURE_MODULE_PROFILE_MAIN)}
      >
        <Icon name={IconName.GearSix} size={24} intensity="strong" />
      </Touchable>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  avatar: { borderWidth: 0 },
  words: { flex: 1 },
}))
