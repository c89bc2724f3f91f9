import { getToggle } from '@kuvo/data-access-feature-toggle'
import { type SplitIoAccessor, ToggleAccessorFactory } from '@kuvo/data-access-toggles'
import { Envs, Installation } from '@kuvo/util-environment'
import { fakeServer } from '@kuvo/util-fake-server'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Flags } from './Flags'

const server = fakeServer()
const name = 'IS_PREMIUM_ENABLED'

test('a flag can be found, switched by hand and given back to the service', async () => {
  server.rest('GET', `${Installation.SANDBOX_URL}/flags`, { [name]: { treatment: 'off', config: null } })
  const accessor = ToggleAccessorFactory('SPLIT').useInstance() as SplitIoAccessor
  await accessor.initialize(Envs.SPLIT_KEY_CO)
  await render(<Flags />)
  await fireEvent.changeText(screen.getByLabelText('Search flags'), 'premium')
  expect(await screen.findAllByRole('switch')).toHaveLength(1)

  await fireEvent.press(screen.getByRole('switch', { name }))
  const reset = await screen.findByRole('button', { name: `Reset ${name}` })
  expect(getToggle(name)).toBe(true)
  await fireEvent.press(reset)
  expect(getToggle(name)).toBe(false)
  accessor.getClient()?.destroy()
})
