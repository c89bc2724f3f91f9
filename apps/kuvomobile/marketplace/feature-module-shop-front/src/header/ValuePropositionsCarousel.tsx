import { Touchable } from '@kuvo/ui-components'
import type { IconName } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { Row } from '../sections/Row'
import { VALUE_PROPOSITION_TYPES as Types } from '../vocabulary'

export interface ValueProposition {
  type: Types
  icon: IconName
  title: string
  description: string
  onPress: () => void
}

export function ValuePropositionsCarousel({ data }: { data: ValueProposition[] }) {
  const styles = useStyles()
  if (data.length === 0) return null
  return (
    <Row
      items={data}
      keyOf={({ type, title }) => `${type}-${title}`}
      renderItem={({ type, ...card }) => {
        const Card = looks.get(type) ?? ValuePropositionCard.Interactive
        return <Card {...card} />
      }}
      contentContainerStyle={styles.row}
      style={styles.list}
    />
  )
}

type CardProps = Omit<ValueProposition, 'type'>

function Card({ icon, title, description, onPress, color, isShort }: CardProps & { color: Color; isShort?: boolean }) {
  const styles = useStyles()
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <View style={[styles.icon, styles[color]]}>
        <Icon name={icon} color={color} intensity="700" />
      </View>
      <View style={styles.texts}>
        <Text.Title variant="group">{title}</Text.Title>
        <Text.Legal numberOfLines={isShort ? 1 : undefined} ellipsizeMode="tail">
          {description}
        </Text.Legal>
      </View>
    </Touchable>
  )
}

type Color = 'info' | 'success' | 'interactive'

const ValuePropositionCard = {
  Highlighted: (card: CardProps) => (
    <View style={useStyles().highlight}>
      <Card {...card} color="info" />
    </View>
  ),
  Interactive: (card: CardProps) => <Card {...card} color="interactive" />,
  Success: (card: CardProps) => <Card {...card} color="success" isShort />,
}

const looks = new Map<string, typeof ValuePropositionCard.Interactive>([
  [Types.BATTLE_PASS, ValuePropositionCard.Highlighted],
  [Types.FREE_SHIPPING, ValuePropositionCard.Success],
])

const useStyles = makeStyles(({ uiKit: { colors }, ...theme }) => ({
  // Room for the cards' shadows.
  list: { marginVertical: -theme.Spacing16 },
  row: { paddingVertical: theme.Spacing16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    width: 222,
    minHeight: 76,
    gap: theme.Spacing12,
    padding: theme.Spacing12,
    borderRadius: 24,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
  highlight: { borderRadius: 24, backgroundColor: colors.orange[100] },
  icon: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  info: { backgroundColor: colors.orange[100] },
  success: { backgroundColor: colors.green[100] },
  interactive: { backgroundColor: colors.kuvo[100] },
  texts: { flex: 1, gap: 2 },
}))
