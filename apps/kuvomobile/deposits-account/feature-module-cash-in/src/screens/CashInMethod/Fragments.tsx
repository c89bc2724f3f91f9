import { MethodAvailabilityStatuses, MethodsStatuses as Notices } from '@kuvo/deposits-ui-components'
import { Avatar, RadioButton, Tag, Text } from '@kuvo/ui-kit'
import { makeStyles, useTheme } from '@kuvo/ui-theme'
import { useController } from 'react-hook-form'
import { View } from 'react-native'
import { useCashInContext } from '../../flow/CashInContext'
import { useCashInMethodsContext } from './CashInMethodsContext'

const { RECOMMENDED, UNAVAILABLE } = MethodAvailabilityStatuses

function MethodsStatuses() {
  const { data, actions } = useCashInMethodsContext()
  return (
    <Notices
      methods={data.cashInMethods}
      onCloseToast={actions.handleCloseToast}
      translationNamespace="feature-module-cash-out"
    />
  )
}

function CashInGroup() {
  const { data, text } = useCashInMethodsContext()
  const { field } = useController({ control: useCashInContext().form.control, name: 'method' })
  const styles = useStyles()
  return (
    <View role="radiogroup" aria-label={text.title} style={styles.group}>
      {data.cashInMethods.map(({ id, status, title, description, image }) => (
        <RadioButton
          key={id}
          value={id}
          checked={field.value === id}
          disabled={status === UNAVAILABLE}
          onValueChange={field.onChange}
          style={[styles.card, field.value === id && styles.chosen]}
        >
          <MethodContentInfo
            image={image}
            title={title}
            content={description}
            tag={status === RECOMMENDED ? text.tags.recommended : undefined}
          />
        </RadioButton>
      ))}
    </View>
  )
}

interface MethodContentInfoProps {
  image: number
  title: string
  content: string
  tag?: string
}

function MethodContentInfo({ image, title, content, tag }: MethodContentInfoProps) {
  const styles = useStyles()
  const { orange } = useTheme().uiKit.colors
  const sunlit = { backgroundColor: orange[100], borderColor: orange[200], textColor: orange[800] }
  return (
    <View style={styles.content}>
      <Avatar.Image source={image} style={styles.logo} />
      <View style={styles.words}>
        {tag ? <Tag label={tag} {...sunlit} style={styles.tag} /> : null}
        <Text.Title variant="body">{title}</Text.Title>
        <Text.Body>{content}</Text.Body>
      </View>
    </View>
  )
}

export const Fragments = { MethodsStatuses, CashInGroup, MethodContentInfo }

const useStyles = makeStyles(({ uiKit: { borderRadius, colors, spacing } }) => ({
  group: { gap: spacing[3] },
  card: {
    // The mark stands at the end of the row.
    flexDirection: 'row-reverse',
    gap: spacing[3],
    padding: spacing[4],
    borderWidth: 1,
    borderRadius: borderRadius['2xl'],
    borderColor: colors.neutral[200],
    backgroundColor: colors.neutral[50],
  },
  chosen: { margin: -1, borderWidth: 2, borderColor: colors.kuvo[700], backgroundColor: colors.kuvo[50] },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing[3] },
  logo: { borderRadius: borderRadius.full, overflow: 'hidden' },
  words: { flex: 1, gap: spacing[1] },
  tag: { alignSelf: 'flex-start' },
}))
