const mockDisk = new Set<string>()
let mockIsLocked = false

jest.mock('expo-file-system', () => {
  class Entry {
    uri: string
    constructor(...parts: (string | Entry)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/')
    }
    get exists() {
      return mockDisk.has(this.uri)
    }
    create = () => mockDisk.add(this.uri)
    delete() {
      if (mockIsLocked) throw new Error('Unable to delete')
      for (const path of mockDisk) if (path.startsWith(this.uri)) mockDisk.delete(path)
    }
  }
  return { Directory: Entry, File: Entry, Paths: { cache: 'cache' } }
})

/** The app as it starts anew. */
function start() {
  jest.resetModules()
  return require('./files.native') as typeof import('./files.native')
}

function write({ temporaryPath }: ReturnType<typeof start>, name: string) {
  const path = temporaryPath(name)
  mockDisk.add(path)
  return path
}

test('what somebody read is gone after the next start, whatever ended the app, and after a logout', () => {
  const left = write(start(), 'left.pdf')
  start().deleteLeftFiles()
  expect(mockDisk.has(left)).toBe(false)

  const leftAgain = write(start(), 'left.pdf')
  const app = start()
  const open = write(app, 'open.pdf')
  app.deleteLeftFiles()
  expect([mockDisk.has(leftAgain), mockDisk.has(open)]).toEqual([false, true])
  app.deleteTemporaryFiles()
  expect(mockDisk.has(open)).toBe(false)
})

test('files that can’t be deleted neither end the app nor stand in the way of new ones', () => {
  const left = write(start(), 'left.pdf')
  mockIsLocked = true
  const app = start()
  app.deleteLeftFiles()
  expect(mockDisk.has(write(app, 'new.pdf'))).toBe(true)

  mockIsLocked = false
  start().deleteLeftFiles()
  expect(mockDisk.has(left)).toBe(false)
})
