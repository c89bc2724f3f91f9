// A library's door (`src/index.ts`) names everything the library has. Whoever imports from it gets all of that into
// their bundle, also the first screen that only wants a button. In production builds this Babel plugin leads each import
// to the file behind the door: `import { Button } from '@kuvo/ui-kit'` brings `button/Button` and nothing else, and
// `lazyScreen(() => import('@kuvo/feature-module-purchases'), 'PurchasesStack')` a bundle of that stack alone.
const { createHash } = require('node:crypto')
const { readdirSync, readFileSync } = require('node:fs')
const { dirname, join, relative } = require('node:path')

const isOurs = (source) => /^@kuvo\/[^/]+$/.test(source)
const doors = new Map()

/** What stands behind each name that a library gives to others. */
function openDoor(library) {
  const known = doors.get(library)
  if (known) return known
  const files = new Map()
  doors.set(library, files)
  const door = require.resolve(library)
  const text = readFileSync(door, 'utf8')
  for (const [, source] of text.matchAll(/^export \* from '(.+)'/gm)) {
    const path = join(dirname(door), source)
    const names = readFileSync(`${path}.ts`, 'utf8').matchAll(/^export const (\w+)/gm)
    for (const [, name] of names) files.set(name, { name, path })
  }
  for (const [, names, source] of text.matchAll(/^export \{([^}]*)\} from '([^']+)'/gm)) {
    for (const entry of names.split(',')) {
      const [name, alias = name] = entry.trim().split(' as ')
      if (name && source.startsWith('.')) files.set(alias, { name, path: join(dirname(door), source) })
      if (name && isOurs(source)) files.set(alias, openDoor(source).get(name))
    }
  }
  return files
}

function throughDoors({ types: t }) {
  const sourceFor = ({ path }, from) => {
    const source = relative(dirname(from), path)
    return t.stringLiteral(source.startsWith('.') ? source : `./${source}`)
  }

  function leadImport(statement, filename) {
    const { node } = statement
    if (node.importKind === 'type' || !isOurs(node.source.value)) return
    const files = openDoor(node.source.value)
    const direct = node.specifiers.filter((each) => each.importKind !== 'type' && files.get(each.imported?.name))
    statement.insertBefore(
      direct.map((each) => {
        const file = files.get(each.imported.name)
        return t.importDeclaration([t.importSpecifier(each.local, t.identifier(file.name))], sourceFor(file, filename))
      }),
    )
    node.specifiers = node.specifiers.filter((each) => !direct.includes(each))
    if (node.specifiers.length === 0) statement.remove()
  }

  return {
    visitor: {
      Program(program, { filename }) {
        for (const statement of program.get('body'))
          if (statement.isImportDeclaration()) leadImport(statement, filename)
        // The React Compiler looks names up where they are imported, and silently skips a file where it finds none.
        program.scope.crawl()
        program.traverse({
          CallExpression({ node: { callee, arguments: args } }) {
            if (callee.name !== 'lazyScreen') return
            const [open, screen] = args
            const [library] = open.body?.arguments ?? []
            const file = library && isOurs(library.value) && openDoor(library.value).get(screen.value)
            if (!file) return
            open.body.arguments = [sourceFor(file, filename)]
            args[1] = t.stringLiteral(file.name)
          },
        })
      },
    },
  }
}

/** Changes with this file and with every door, since compiled files remember where its names led. */
throughDoors.version = () => {
  const hash = createHash('sha1').update(readFileSync(__filename))
  for (const library of readdirSync(join(__dirname, '../../../node_modules/@kuvo'))) {
    try {
      hash.update(readFileSync(require.resolve(`@kuvo/${library}`)))
    } catch {
      // An app has no door.
    }
  }
  return hash.digest('hex')
}

module.exports = throughDoors
