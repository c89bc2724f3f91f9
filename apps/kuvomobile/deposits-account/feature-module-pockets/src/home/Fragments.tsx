import { CurrencyV2 } from '@kuvo/deposits-ui-components'
import { Touchable, type TouchableProps } from '@kuvo/ui-components'
import { Avatar, Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { FlatList, View } from 'react-native'
import type { DepositsPocket } from '../data/adapters'
import { useAmountVisibility } from '../data/useAmountVisibility'
import { usePocketsHomeContext } from './PocketsHomeContext'

/** Only for whoever may have another one. */
function CreatePocketButton() {
  const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.create-pocket' })
  const { hasAvailableSlots, isLoadingAvailability, navigateToCreatePocket } = usePocketsHomeContext()
  const styles = useStyles()
  if (isLoadingAvailability) {
    return (
      <Button.Secondary isFullWidth isLoading>
        {t('cta')}
      </Button.Secondary>
    )
  }
  if (!hasAvailableSlots) return null
  return (
    <Button.Primary
      size="sm"
      iconLeft={<Icon name={IconName.Add} color="contrast" />}
      testID="create-pocket-button"
      onPress={navigateToCreatePocket}
      style={styles.create}
    >
      {t('cta')}
    </Button.Primary>
  )
}

function PocketCard({ pocket, style, ...rest }: TouchableProps & { pocket: DepositsPocket }) {
  const { accountId, name, icon, statusDetail } = pocket
  const { navigateToPocketDetail } = usePocketsHomeContext()
  const { formattedCurrency: balance } = useAmountVisibility(statusDetail?.balance?.available?.formatted)
  const { formattedCurrency: interest } = useAmountVisibility(statusDetail?.interestAccumulated?.formatted)
  const styles = useStyles()
  return (
    <Touchable
      testID={`pocket-card-${name}`}
      {...rest}
      onPress={() => navigateToPocketDetail(accountId)}
      style={[styles.card, style]}
    >
      <Avatar.Icon size="md" color="neutral" icon={<Icon name={icon} size={24} />} style={styles.icon} />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text.Title variant="group" numberOfLines={2} style={styles.name}>
            {name}
          </Text.Title>
          <Icon name={IconName.Right} size={24} intensity="stronger" />
        </View>
        <View style={styles.line}>
          {balance && <CurrencyV2.Interactive variant="large" intensity="stronger" formatted={balance} />}
          {interest && (
            <View style={styles.interest}>
              <Icon name={IconName.ArrowLineUpRight} size={16} color="success" />
              <CurrencyV2.Legal color="success" formatted={interest} />
            </View>
          )}
        </View>
      </View>
    </Touchable>
  )
}

/** The page scrolls around it. */
const PocketList = ({ pockets }: { pockets: DepositsPocket[] }) => (
  <FlatList
    data={pockets}
    keyExtractor={({ accountId }) => accountId}
    renderItem={({ item }) => <PocketCard pocket={item} />}
    ItemSeparatorComponent={Separator}
    scrollEnabled={false}
    showsVerticalScrollIndicator={false}
  />
)

const Separator = () => <View style={useStyles().separator} />

export const Fragments = { CreatePocketButton, PocketCard, PocketList }

const useStyles = makeStyles((theme) => ({
  create: { alignSelf: 'flex-start' },
  card: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing12,
    padding: theme.Spacing16,
    borderWidth: 1,
    borderColor: theme.color.stroke.neutral.weak,
    borderRadius: theme.border.radius.round[12],
    backgroundColor: theme.color.background.neutral.default,
  },
  icon: { backgroundColor: theme.color.background.neutral.strong, borderColor: theme.color.background.neutral.strong },
  words: { flex: 1, gap: theme.Spacing4 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.Spacing8 },
  name: { flexShrink: 1 },
  interest: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing4 },
  separator: { height: theme.Spacing16 },
}))
