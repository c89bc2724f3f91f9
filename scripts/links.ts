// What the documentation points at has to be there, also after a file has moved.
import { existsSync, globSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

const pages = globSync(['*.md', 'docs/*.md', 'apps/*/*.md', 'apps/kuvomobile/**/src/**/*.md'], {
  exclude: ['**/node_modules/**'],
})
const broken = pages.flatMap((page) =>
  [...readFileSync(page, 'utf8').matchAll(/\]\((?!\w+:|#)([^)#\s]+)/g)]
    .map(([, target = '']) => target)
    .filter((target) => !existsSync(join(dirname(page), target)))
    .map((target) => `${page}: ${target}`),
)
if (broken.length > 0) console.error(`No such file:\n${broken.join('\n')}`)
process.exitCode = Math.min(broken.length, 1)
