import { render, screen } from '@testing-library/react-native'
import { ICON_REGISTRY, isIconName, NamedIcon } from '.'

test('every icon of the registry draws a path', async () => {
  for (const name of Object.keys(ICON_REGISTRY)) {
    const { unmount } = await render(<NamedIcon name={name} testID="icon" color="#141B30" />)
    expect(screen.getByTestId('icon')).toHaveProp('bbWidth', 24)
    await unmount()
  }
})

test.each(['no-such-icon', 'constructor', '__proto__', ''])(
  'the name “%s” from a server draws nothing',
  async (name) => {
    await render(<NamedIcon name={name} />)
    expect(screen.toJSON()).toBeNull()
    expect(isIconName(name)).toBe(false)
  },
)
