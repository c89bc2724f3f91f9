import { renderScreen } from '@kuvo/render-screen'
import { FaqFeatureType } from '@kuvo/shared-bff-util-documents'
import { fakeServer } from '@kuvo/util-fake-server'
import { fireEvent, screen } from '@testing-library/react-native'
import { FaqScreen, FaqsHooks, groupMarkdownIntoFaqSections } from '.'

const content = `# Tus llaves
Recibe plata de cualquier banco.

## Empezar
### ¿Qué es una llave?
Un dato **tuyo**.

#### Por ejemplo
- tu celular
### ¿Cuánto cuesta?
Nada.

## Tus datos
Nadie los ve.
## Más adelante`

const server = fakeServer()

test.each([
  ['nothing', '', { title: '', pageDescription: '', sections: [] }],
  [
    'a whole page',
    content,
    {
      title: 'Tus llaves',
      pageDescription: 'Recibe plata de cualquier banco.',
      sections: [
        {
          title: 'Empezar',
          description: '',
          questions: [
            { title: '¿Qué es una llave?', bodyMarkdown: 'Un dato **tuyo**.\n\n#### Por ejemplo\n- tu celular' },
            { title: '¿Cuánto cuesta?', bodyMarkdown: 'Nada.' },
          ],
        },
        { title: 'Tus datos', description: 'Nadie los ve.', questions: [] },
        { title: 'Más adelante', description: '', questions: [] },
      ],
    },
  ],
  [
    'questions without a section',
    '### ¿Cuándo?\r\nHoy.\r\n',
    {
      title: '',
      pageDescription: '',
      sections: [{ title: '', description: '', questions: [{ title: '¿Cuándo?', bodyMarkdown: 'Hoy.' }] }],
    },
  ],
])('%s is grouped', (_, markdown, expected) => {
  expect(groupMarkdownIntoFaqSections(markdown)).toEqual(expected)
})

function Questions({ isFlat = false }) {
  const { statuses, data, actions } = FaqsHooks.useFaqScreen(FaqFeatureType.BreB)
  if (statuses.isLoading) return <FaqScreen.Loading keyPrefix="faqs" />
  if (statuses.isError) return <FaqScreen.Error keyPrefix="faqs" onRetry={actions.onRetry} />
  return isFlat ? <FaqScreen.FlatOptimal data={data} /> : <FaqScreen keyPrefix="faqs" data={data} actions={actions} />
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const isOpen = (name: string) => screen.queryByRole('button', { name, expanded: true }) !== null
const [what, cost] = ['¿Qué es una llave?', '¿Cuánto cuesta?']

test('questions that failed to load are really asked for again, and open one at a time', async () => {
  server.graphql('GetFeatureFaq', { errors: [{ message: 'down' }], data: { getDepositsFaq: null } })
  await renderScreen(Questions)
  await screen.findByText('No pudimos cargar las preguntas')
  server.graphql('GetFeatureFaq', { getDepositsFaq: { content, updatedAt: '2026-03-02T15:00:00.000Z' } })
  await press('Intentar de nuevo')
  await screen.findByText(what)
  expect([isOpen(what), isOpen(cost)]).toEqual([true, false])

  await press(cost)
  expect([isOpen(what), isOpen(cost)]).toEqual([false, true])
  await press(cost)
  expect([isOpen(what), isOpen(cost)]).toEqual([false, false])

  await press('Tus datos')
  expect(screen.getByText('Nadie los ve.')).toBeOnTheScreen()
  await press('Empezar')
  expect([isOpen(what), isOpen(cost)]).toEqual([true, false])
})

test('in one list, what is said about a section without questions counts as one', async () => {
  server.graphql('GetFeatureFaq', { getDepositsFaq: { content, updatedAt: '2026-03-02T15:00:00.000Z' } })
  await renderScreen(() => <Questions isFlat />)
  await screen.findByText('Tus llaves')
  expect(screen.getAllByRole('button')).toHaveLength(3)
  await press('Tus datos')
  expect([isOpen(what), isOpen('Tus datos')]).toEqual([false, true])
})
