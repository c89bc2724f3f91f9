import { Touchable } from '@kuvo/ui-components'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { KeySheet } from '../../zone/KeySheet'
import { BreBKeysOptionsProvider, type KeyOption, useBreBKeysOptionsContext } from './BreBKeysOptionsContext'

/** What can be done with one key. */
export const BreBKeysOptions = () => (
  <BreBKeysOptionsProvider>
    <Content />
  </BreBKeysOptionsProvider>
)

function Content() {
  const { data, handleClose } = useBreBKeysOptionsContext()
  return (
    <KeySheet title={data.keyValue} onClose={handleClose}>
      {data.options.map(({ key, ...option }) => (
        <Fragments.OptionsList key={key} {...option} />
      ))}
    </KeySheet>
  )
}

function OptionsList({ label, iconName, color, onPress }: Omit<KeyOption, 'key'>) {
  return (
    <Touchable onPress={onPress} style={useStyles().option}>
      <Text.Body variant="large" intensity="strong">
        {label}
      </Text.Body>
      <Icon name={iconName} size={24} color={color} />
    </Touchable>
  )
}

const Fragments = { OptionsList }

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing16,
    padding: theme.Spacing16,
    borderWidth: 2,
    borderRadius: borderRadius.xl,
    borderColor: colors.neutral[200],
  },
}))
