import { overrideToggle } from '@kuvo/data-access-feature-toggle'
import { Toggle } from '@kuvo/ui-components-mobile-legacy'
import { Button, IconName, Input, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { View } from 'react-native'
import { Row } from '../Row'
import { useLatest } from '../useLatest'
import { type Flag, readFlags } from './flags'

export function Flags() {
  const styles = useStyles()
  const [search, setSearch] = useState('')
  const { latest = [], refresh } = useLatest(readFlags)
  const wanted = search.trim().toLowerCase().replaceAll(' ', '_')
  const groups = latest
    .map(([group, flags]) => [group, flags.filter(({ name }) => name.toLowerCase().includes(wanted))] as const)
    .filter(([, flags]) => flags.length > 0)

  async function change({ name }: Flag, treatment?: string) {
    await overrideToggle(name, treatment)
    refresh()
  }

  return (
    <View style={styles.page}>
      <Input
        placeholder="Search flags"
        value={search}
        onChangeText={setSearch}
        leftIcon={IconName.Search}
        autoCapitalize="none"
        autoCorrect={false}
      />
      {groups.length === 0 && <Text.Body intensity="600">No flag has that name.</Text.Body>}
      {groups.map(([group, flags]) => (
        <View key={group}>
          <Text.Title variant="section">{group}</Text.Title>
          {flags.map((flag) => (
            <Row key={flag.name} title={flag.name} note={noteOf(flag)}>
              {flag.isSwitchedByHand && (
                <Button.Ghost size="sm" accessibilityLabel={`Reset ${flag.name}`} onPress={() => change(flag)}>
                  Reset
                </Button.Ghost>
              )}
              <Toggle
                aria-label={flag.name}
                style={styles.switch}
                isSelected={flag.treatment === 'on'}
                onValueChange={(isOn) => change(flag, isOn ? 'on' : 'off')}
              />
            </Row>
          ))}
        </View>
      ))}
    </View>
  )
}

function noteOf({ treatment, config, isSwitchedByHand }: Flag) {
  const state = isSwitchedByHand ? 'Switched by hand' : treatment ? undefined : 'Not set: its readers have a default'
  return [state, config].filter(Boolean).join('\n')
}

const useStyles = makeStyles(({ uiKit: { spacing } }) => ({
  page: { gap: spacing[6] },
  switch: { alignSelf: 'center' },
}))
