/*
 * Checks how nested providers merge their themes, how often styles are made, and what a reader
 * gets outside of a provider.
 */
import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { DarkTheme } from '../morva/DarkTheme'
import { LightTheme } from '../morva/LightTheme'
import { KuvoThemeProvider, useProvidedTheme } from './KuvoThemeProvider'
import { kuvoTheme } from './kuvoTheme'
import { makeStyles } from './makeStyles'

/**
 * Counts the runs of the style function, which happen only when a theme has no styles yet.
 */
const made = jest.fn()
const useStyles = makeStyles((theme) => {
  made()
  return { box: { padding: theme.Spacing16, margin: theme.spacing[64], color: theme.color.text.neutral.strong } }
})

function Box({ testID }: { testID: string }) {
  return <Text testID={testID} style={useStyles().box} />
}

/**
 * The margin of 64 comes from kuvoTheme alone. DarkTheme has no such step, so the dark box shows
 * that spacing is merged key by key rather than replaced.
 */
const boxWith = (color: string) => ({ padding: 16, margin: 64, color })

test('a nested theme replaces what it names, keeps the rest, and styles are made once for each theme', async () => {
  const tree = (
    <KuvoThemeProvider>
      <Box testID="page" />
      <Box testID="neighbour" />
      <KuvoThemeProvider theme={DarkTheme}>
        <Box testID="dark" />
      </KuvoThemeProvider>
    </KuvoThemeProvider>
  )
  const { rerender } = await render(tree)
  await rerender(tree)

  expect(screen.getByTestId('page')).toHaveStyle(boxWith(LightTheme.color.text.neutral.strong))
  expect(screen.getByTestId('dark')).toHaveStyle(boxWith(DarkTheme.color.text.neutral.strong))
  // Page and neighbour share the root theme and the dark box has the merged one: three boxes, two
  // themes, two runs.
  expect(made).toHaveBeenCalledTimes(2)
})

test('outside of a provider there is no theme to win over a component’s own', async () => {
  let provided: unknown
  function Reader() {
    provided = useProvidedTheme()
    return null
  }
  await render(<Reader />)
  // `useTheme` would fall back to kuvoTheme here; this hook must not.
  expect(provided).toBeUndefined()
  await render(
    <KuvoThemeProvider theme={LightTheme}>
      <Reader />
    </KuvoThemeProvider>,
  )
  // LightTheme has neither of these keys, so they come from the theme beneath it.
  expect(provided).toMatchObject({ uiKit: kuvoTheme.uiKit, Spacing16: 16 })
})
