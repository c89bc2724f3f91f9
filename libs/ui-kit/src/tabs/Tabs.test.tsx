import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Tabs, type TabsProps, useTabsContext } from '..'

const Direction = () => <Text>direction {useTabsContext().direction}</Text>

const Page = (props: TabsProps) => (
  <Tabs {...props}>
    <Tabs.List>
      {['a', 'b', 'c'].map((tab) => (
        <Tabs.Trigger key={tab} value={tab}>
          {tab}
        </Tabs.Trigger>
      ))}
    </Tabs.List>
    <Tabs.Content value="a">
      <Text>panel a</Text>
    </Tabs.Content>
    <Tabs.Content value="c">
      <Text>panel c</Text>
    </Tabs.Content>
    <Direction />
  </Tabs>
)

const press = (name: string) => fireEvent.press(screen.getByRole('tab', { name }))

test('holds its own selection and knows which way it moved', async () => {
  const onValueChange = jest.fn()
  await render(<Page defaultValue="a" onValueChange={onValueChange} />)
  expect(screen.getByText('panel a')).toBeOnTheScreen()

  await press('c')
  expect(screen.getByText('panel c')).toBeOnTheScreen()
  expect(screen.queryByText('panel a')).toBeNull()
  await press('b')
  expect(screen.getByText('direction -1')).toBeOnTheScreen()
  await press('b')
  expect(onValueChange.mock.calls).toEqual([['c'], ['b']])
})

test('an owner who holds null keeps everything unselected', async () => {
  const onValueChange = jest.fn()
  await render(<Page value={null} defaultValue="a" onValueChange={onValueChange} />)
  await press('c')
  expect(onValueChange).toHaveBeenCalledWith('c')
  expect(screen.queryByText('panel c')).toBeNull()
  expect(screen.getByText('direction 1')).toBeOnTheScreen()
})
