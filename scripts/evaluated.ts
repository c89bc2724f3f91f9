// What a web build evaluates until a moment: which modules, by the names of their files, and how many functions.
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { FlattenMap, originalPositionFor } from '@jridgewell/trace-mapping'
import type { Page } from '@playwright/test'

/** Counts from now on; begin before the page is opened. The build in `folder` needs its source maps. */
export async function countEvaluated(page: Page, folder: string) {
  await page.coverage.startJSCoverage({ resetOnNavigation: false })
  return async () => {
    const scripts = await page.coverage.stopJSCoverage()
    const modules: string[] = []
    let functions = 0
    for (const { url, source = '', functions: all } of scripts) {
      const map = FlattenMap(readFileSync(`${join(folder, new URL(url).pathname)}.map`, 'utf8'))
      const lineStarts = [0, ...Array.from(source.matchAll(/\n/g), ({ index }) => index + 1)]
      for (const { ranges } of all) {
        const [whole] = ranges
        if (!whole || whole.count === 0) continue
        functions += 1
        if (!source.slice(0, whole.startOffset).endsWith('__d(')) continue
        const line = lineStarts.findLastIndex((start) => start <= whole.startOffset)
        // The wrapper itself has no place in a file: its first mapped part has.
        for (let column = whole.startOffset - (lineStarts[line] ?? 0); column < whole.endOffset; column += 20) {
          const { source: file } = originalPositionFor(map, { line: line + 1, column })
          if (!file) continue
          modules.push(file)
          break
        }
      }
    }
    return { modules, functions }
  }
}
