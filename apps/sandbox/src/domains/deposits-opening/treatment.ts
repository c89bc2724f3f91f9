interface Tagged {
  tag: string
  text?: string
  subsection?: Tagged[]
}

const title = (text: string): Tagged => ({ tag: 'TITLE', text })
const body = (text: string): Tagged => ({ tag: 'BODY', text })
const item = (text: string): Tagged => ({ tag: 'LI', text })

const content: Tagged[] = [
  title('Quién cuida tus datos'),
  body('Kuvo CF, compañía de financiamiento, es responsable de los datos que nos das para abrir tu cuenta.'),
  { tag: 'PICTURE', text: 'Una app de hoy no conoce esta clase de contenido.' },
  title('Para qué los usamos'),
  body('Solo para lo que necesita tu cuenta:'),
  {
    tag: 'UL',
    subsection: [
      item('Confirmar que eres tú y evitar fraudes.'),
      item('Abrir tu cuenta, manejarla y enviarte tu tarjeta.'),
      { tag: 'LI', text: 'Cumplir la ley', subsection: [{ tag: 'BOLD', text: 'contra el lavado de activos' }] },
    ],
  },
  { tag: 'P', text: 'No los vendemos.', subsection: [{ tag: 'BOLD', text: 'Nunca.' }] },
  title('Tus derechos'),
  body('Puedes conocer, corregir y borrar tus datos, y retirar este permiso. Escríbenos cuando quieras.'),
  { tag: 'LINK', text: 'www.kuvocf.example/datos-personales' },
]

export const treatment = {
  titleIndexes: content.flatMap(({ tag }, index) => (tag === 'TITLE' ? [index] : [])),
  content,
}
