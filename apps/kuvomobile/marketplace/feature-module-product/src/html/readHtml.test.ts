import { readHtml } from './readHtml'

/** Each block in a line, with what stands out in brackets. */
const drawn = (html: string) =>
  readHtml(html).map(({ kind, marker, runs }) => {
    const words = runs.map(({ text, link, ...look }) => {
      const marks = [...Object.keys(look), ...(link ? [link] : [])]
      return marks.length ? `[${text}|${marks}]` : text
    })
    return `${kind === 'heading' ? '# ' : ''}${marker ? `${marker} ` : ''}${words.join('')}`
  })

test.each([
  ['plain text', 'Tela &amp; cuero', ['Tela & cuero']],
  ['paragraphs and breaks', '<p>Uno<br/>dos</p>\n  <p> tres </p><p></p>', ['Uno', 'dos', 'tres']],
  ['what stands out', 'Es <b>muy <i>liviano</i></b>.', ['Es [muy |isBold][liviano|isBold,isItalic].']],
  [
    'lists',
    '<h2>Trae</h2><ul><li><p>Uno</p></li><li>Dos</li></ul><ol><li>A</li></ol>',
    ['# Trae', '• Uno', '• Dos', '1. A'],
  ],
  ['a table', '<table><tr><th>Alto</th><td>20 cm</td></tr></table>', ['[Alto|isBold] 20 cm']],
  ['styles of its own', '<p style="font-size:90px;position:fixed" class="x">Hola</p>', ['Hola']],
  ['a link', '<a href="http://tienda.test/a">Ver</a>', ['[Ver|https://tienda.test/a]']],
  [
    'scripts and frames',
    'A<script>alert("<b>1</b>")</script><iframe src="x">B</iframe><svg onload="x()"><text>C</text></svg>D',
    ['AD'],
  ],
  ['handlers', '<img src=x onerror="alert(1)"><div onclick="alert(1)">Hola</div>', ['Hola']],
  ['what never ends', '<p>Hola <b>tú', ['Hola [tú|isBold]']],
])('%s', (_, html, expected) => expect(drawn(html)).toEqual(expected))

test.each([
  'javascript:alert(1)',
  ' java\nscript:alert(1)',
  'data:text/html,x',
  'zurezova://screenName=HOME',
  '/local',
  'tel:1',
  '',
])('no link leads to %j', (href) => expect(drawn(`<a href="${href}">Ver</a>`)).toEqual(['Ver']))
