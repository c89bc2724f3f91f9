/*
 * Draws titled cards whose children become lines with thin dividers between them, and the rows of
 * label and value that go into those lines. Both kinds of card hand their children to the same
 * helper, which drops empty ones and places the dividers. The dropdown card keeps no state: it
 * reports a press to its owner and shows its lines once the owner passes the new value. The rows
 * know nothing of the card around them, so a card takes other content as well.
 */
import { Touchable } from '@kuvo/ui-components'
import { Divider } from '@kuvo/ui-components-mobile'
import { Icon, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { Children, type ComponentProps, Fragment, isValidElement, type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/**
 * The props of a View without its children, since each component here builds its own content.
 * Whatever else is passed reaches the outermost View, and a given style comes after the
 * component's own and so wins.
 */
type Box = Omit<ComponentProps<typeof View>, 'children'>

interface CardProps extends Box {
  title: string
  /** At the end of the heading. */
  rightComponent?: ReactNode
  children?: ReactNode
}

function Card({ title, rightComponent, children, style, ...rest }: CardProps) {
  const styles = useStyles()
  return (
    <View {...rest} style={[styles.card, style]}>
      <View style={[styles.heading, styles.cardHeading]}>
        <Text.Title style={styles.label}>{title}</Text.Title>
        {rightComponent}
      </View>
      <Divider />
      <Lines>{children}</Lines>
    </View>
  )
}

interface CardDropdownProps extends Box {
  title: string
  /**
   * Left out, it counts as collapsed, so a card without an owner's value stays shut however often
   * it's pressed.
   */
  isCollapsed?: boolean
  /**
   * Gets the state that the press asks for, not the present one: a collapsed card gives false.
   */
  onCollapseChange?: (isCollapsed: boolean) => void
  children?: ReactNode
}

/** Opens and closes as its owner says. */
function CardDropdown({ title, isCollapsed = true, onCollapseChange, children, style, ...rest }: CardDropdownProps) {
  // While the card is collapsed its children aren't mounted at all, so any state they hold is lost
  // on closing. The heading's aria-expanded follows the same prop as the chevron and the content.
  const styles = useStyles()
  return (
    <View {...rest} style={[styles.card, style]}>
      <Touchable
        aria-expanded={!isCollapsed}
        onPress={() => onCollapseChange?.(!isCollapsed)}
        style={[styles.heading, styles.dropdownHeading]}
      >
        <Text.Body intensity="strong" style={styles.label}>
          {title}
        </Text.Body>
        <Icon name={isCollapsed ? IconName.ChevronDown : IconName.ChevronUp} size={24} />
      </Touchable>
      {!isCollapsed && (
        <View style={styles.opened}>
          <Lines>{children}</Lines>
        </View>
      )}
    </View>
  )
}

/**
 * Children.toArray also flattens nested arrays, so a mapped list gives one line for each entry. It
 * doesn't look inside fragments or components: a fragment is one line, and a component that
 * renders null still takes its padding and a divider. Elements carry the key that toArray gave
 * them; plain strings and numbers have none and use their index. The divider comes before each
 * line but the first, so three lines have two.
 */
function Lines({ children }: { children: ReactNode }) {
  const styles = useStyles()
  // Leaves out what is nothing, and gives every line a key.
  return Children.toArray(children).map((line, index) => (
    <Fragment key={isValidElement(line) ? line.key : index}>
      {index > 0 && <Divider size="xs" />}
      <View style={styles.line}>{line}</View>
    </Fragment>
  ))
}

interface ItemProps extends Box {
  label: string
  /**
   * Ends up inside a Text.Body, so it should be something that can stand within text.
   */
  value: ReactNode
}

function Item({ label, value, style, ...rest }: ItemProps) {
  const styles = useStyles()
  // Only a string with a line break is split: 'Calle 12\nMedellín' gives two texts, one below the
  // other and set to the right. Any other value, nodes included, leaves this undefined and is
  // drawn as a single text.
  const lines = typeof value === 'string' && value.includes('\n') ? value.split('\n') : undefined
  return (
    <View {...rest} style={[styles.item, style]}>
      <Text.Body style={styles.label}>{label}</Text.Body>
      {lines ? (
        <View style={styles.value}>
          {lines.map((line, index) => (
            <Text.Body key={index} intensity="stronger" align="right">
              {line}
            </Text.Body>
          ))}
        </View>
      ) : (
        <Text.Body intensity="stronger" style={styles.value}>
          {value}
        </Text.Body>
      )}
    </View>
  )
}

interface ItemWithInfoProps extends ItemProps {
  showInfoIcon?: boolean
  onInfoPress?: () => void
}

/**
 * Unlike the plain item, it doesn't split the value at line breaks, and it centres the row on the
 * height of the icon. The icon needs both showInfoIcon and onInfoPress, so there's never one that
 * does nothing. Its accessible name includes the label, which tells several such buttons on a
 * screen apart.
 */
function ItemWithInfo({ label, value, showInfoIcon = false, onInfoPress, style, ...rest }: ItemWithInfoProps) {
  const { t } = useTranslation('deposits-ui-components')
  const styles = useStyles()
  return (
    <View {...rest} style={[styles.item, styles.centred, style]}>
      <Text.Body style={styles.label}>{label}</Text.Body>
      <Text.Body intensity="stronger" style={styles.value}>
        {value}
      </Text.Body>
      {showInfoIcon && onInfoPress && (
        <Touchable testID="info-button" aria-label={t('more-about', { subject: label })} onPress={onInfoPress}>
          <Icon name={IconName.Info} size={24} color="interactive" />
        </Touchable>
      )}
    </View>
  )
}

/** Facts as lines of label and value, in titled cards. */
export const DetailsList = { Card, CardDropdown, Item, ItemWithInfo }

/**
 * In a row the label takes the width that's left, and the value stops at 65% of it, so a long
 * value wraps and doesn't push the label out.
 */
const useStyles = makeStyles(({ spacing, border, color }) => ({
  card: {
    width: '100%',
    alignItems: 'flex-start',
    paddingVertical: spacing[8],
    paddingHorizontal: spacing[16],
    borderWidth: 1,
    borderRadius: border.radius.round[12],
    borderColor: color.stroke.neutral.weak,
    backgroundColor: color.background.neutral.default,
  },
  heading: { width: '100%', flexDirection: 'row', justifyContent: 'space-between', gap: spacing[8] },
  cardHeading: { alignItems: 'center', paddingTop: spacing[4], paddingBottom: spacing[12] },
  dropdownHeading: { alignItems: 'flex-start' },
  opened: { width: '100%', paddingTop: spacing[8], overflow: 'hidden' },
  line: { width: '100%', alignItems: 'flex-start', justifyContent: 'center', paddingVertical: spacing[8] },
  item: { width: '100%', flexDirection: 'row', alignItems: 'flex-start', gap: spacing[4] },
  centred: { alignItems: 'center' },
  label: { flex: 1 },
  value: { maxWidth: '65%' },
}))
