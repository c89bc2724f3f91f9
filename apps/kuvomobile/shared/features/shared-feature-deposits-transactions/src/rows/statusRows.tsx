import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import type { TransactionEdge, TransactionNode } from '../data/adapters'
import { appearanceOf } from './appearance'
import { Row } from './Row'
import { useOpenDetail } from './useOpenDetail'

const dateOf = ({ createdAt: { date, time } }: TransactionNode) => [date, time].filter(Boolean).join(' - ')

export function Succeed({ node }: TransactionEdge) {
  const { IconContainer, icon, Currency, color } = appearanceOf(node.type)
  return (
    <Row
      icon={<IconContainer icon={icon} isWeak={false} />}
      title={node.title}
      date={dateOf(node)}
      amount={<Currency formatted={node.amount.formatted} color={color} />}
      tax={node.gmf?.formatted.full}
      onPress={useOpenDetail(node)}
    />
  )
}

export function Pending({ node }: TransactionEdge) {
  const { t } = useTranslation('feature-module-deposits', { keyPrefix: 'transactions.state' })
  const { IconContainer, icon, Currency } = appearanceOf(node.type)
  // The whole row is faded: its words are dark enough to be read all the same.
  return (
    <Row
      icon={<IconContainer icon={icon} isWeak />}
      title={node.title}
      date={dateOf(node)}
      dateIntensity="700"
      note={
        <Text.Title variant="caption" color="yellow" intensity="900">
          {t('progress')}
        </Text.Title>
      }
      amount={<Currency formatted={node.amount.formatted} intensity="700" />}
      onPress={useOpenDetail(node)}
      style={useStyles().faded}
    />
  )
}

export function Failed({ node }: TransactionEdge) {
  const { t } = useTranslation('feature-module-deposits', { keyPrefix: 'transactions.state' })
  const { IconContainer, icon, Currency } = appearanceOf(node.type)
  return (
    <Row
      icon={<IconContainer icon={icon} isWeak />}
      title={`${node.statusDetail || t('failed')}\n${node.title}`}
      titleIntensity="weak"
      date={dateOf(node)}
      amount={<Currency formatted={node.amount.formatted} intensity="weak" />}
      tax={node.gmf?.formatted.full}
      onPress={useOpenDetail(node)}
    />
  )
}

const useStyles = makeStyles(() => ({ faded: { opacity: 0.75 } }))
