import { inShapeOf } from './inShapeOf'

test.each([
  [{ minimum: '' }, { minimum: '6' }, { minimum: '6' }],
  [{ minimum: '' }, { minimum: 6 }, { minimum: '' }],
  [
    { time: '', text: '' },
    { time: '18:00', text: { es: 'Volvemos' } },
    { time: '18:00', text: '' },
  ],
  [{ time: '', text: '' }, ['18:00'], { time: '', text: '' }],
  [
    { PSE: { status: 'ON' } },
    { PSE: 'OFF', CASH: { status: 'ON' } },
    { PSE: { status: 'ON' }, CASH: { status: 'ON' } },
  ],
  [{ hosts: [] }, { hosts: 'kuvo.co' }, { hosts: [] }],
  [[{ id: 'a' }], [null, 'b', { id: 'c' }], [{ id: 'c' }]],
  [null, { maxAmount: 5 }, { maxAmount: 5 }],
  ['off', { on: ['1'] }, { on: ['1'] }],
])('with the default %j the configuration %j reads %j', (defaultValue, given, expected) => {
  expect(inShapeOf<unknown>(defaultValue, given)).toEqual(expected)
})
