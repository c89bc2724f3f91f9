import { RadioButton, Tag } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { type ComponentType, Fragment, type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { TagType } from '../constants'

interface PickerItem<Id extends string = string> {
  id: Id
  /** What the option shows. */
  Content: ComponentType
  onPress?: () => void
  tagType?: TagType | (string & {})
}

interface PickerGroupProps {
  items?: PickerItem[]
  activeItemId?: string
}

/** One choice among several. Whoever shows it hears of a choice by the item's `onPress`. */
export function RepaymentStepWizardPickerGroup({ items = [], activeItemId }: PickerGroupProps) {
  const { t } = useTranslation('feature-module-lending')
  const styles = useStyles()
  const [chosen, setChosen] = useState({ id: activeItemId, given: activeItemId })
  // A choice that comes from outside takes the place of the person's own.
  if (chosen.given !== activeItemId) setChosen({ id: activeItemId, given: activeItemId })

  return (
    <View role="radiogroup" style={styles.group}>
      {items.map(({ id, Content, onPress, tagType }, index) => (
        <Fragment key={id}>
          {index > 0 && <View style={styles.line} />}
          <RepaymentStepWizardPickerItem
            isActive={id === chosen.id}
            onPress={() => {
              onPress?.()
              setChosen({ ...chosen, id })
            }}
          >
            {tagType && (
              <Tag
                type="info"
                label={tagType === TagType.RECOMMENDED ? t('repayment.amount-selection.tags.recommended') : undefined}
                style={styles.tag}
              />
            )}
            <Content />
          </RepaymentStepWizardPickerItem>
        </Fragment>
      ))}
    </View>
  )
}

interface PickerItemProps {
  isActive: boolean
  onPress: () => void
  children: ReactNode
}

export function RepaymentStepWizardPickerItem({ isActive, onPress, children }: PickerItemProps) {
  const styles = useStyles()
  return (
    <RadioButton value checked={isActive} onValueChange={onPress} style={styles.item}>
      <View style={styles.content}>{children}</View>
    </RadioButton>
  )
}

const useStyles = makeStyles((theme) => ({
  group: {
    paddingHorizontal: theme.Spacing20,
    paddingVertical: theme.Spacing4,
    borderRadius: theme.BorderRadiusRound24,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
  line: { height: 1, backgroundColor: theme.ColorBorderBaseWeak },
  item: { gap: theme.Spacing16, minHeight: 56, marginVertical: theme.Spacing8 },
  content: { flex: 1, gap: theme.Spacing2 },
  tag: { alignSelf: 'flex-start', marginBottom: theme.Spacing8 },
}))
