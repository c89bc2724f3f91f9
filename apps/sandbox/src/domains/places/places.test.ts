import { type Json, TestSandbox } from '../../testing/sandbox.ts'

const sandbox = new TestSandbox()
beforeAll(() => sandbox.start(), 30_000)
afterAll(() => sandbox.stop())

const FIND = `query find($input: FindPlacesInput!) {
  findPlaces(findPlacesInput: $input) { id formattedAddress address { department municipality } }
}`

test.each([
  ['Calle 10 # 43-12 Medellín Antioquia', ['Calle 10 # 43-12, Belén, Medellín', 'Calle 10 # 43-12, Bello']],
  [
    'carrera 7a 12',
    ['carrera 7a # 12, Belén, Medellín', 'carrera 7a # 12, Cedritos, Bogotá', expect.stringMatching(/Cali$/)],
  ],
  ['Donde mi mamá Cali Valle del Cauca', []],
])('“%s” may mean %j', async (textQuery, expected) => {
  const { data } = await sandbox.phone().query(FIND, { input: { textQuery } })
  expect(data.findPlaces.map(({ formattedAddress }: Json) => formattedAddress)).toEqual(expected)
})
