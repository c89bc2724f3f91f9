// The React Compiler knows a hook by its name only. One that is called otherwise passes every test, since Jest runs the
// code as it is written, and breaks the released app at its second drawing.
// Whether hooks are called in the same order each time is Biome's to check.
import { globSync, readFileSync } from 'node:fs'
import { parse } from '@babel/parser'

// biome-ignore lint/suspicious/noExplicitAny: any node of any kind
type Node = any

const isHookName = (name = '') => /^use([A-Z]|$)/.test(name)
/** Components call hooks as well. */
const mayCallHooks = (name: string) => isHookName(name) || /^[A-Z]/.test(name)
const nameOf = (node: Node): string | undefined => node?.name

/** What is called a hook here, and whether it calls one itself: some don't, and may have other names. */
const hooks = new Map<string, boolean>()
/** The hook behind "Registry.member". */
const members = new Map<string, string>()
const found: { place: string; name: string; hook: string | (() => string | undefined); isMethod?: boolean }[] = []

function readFile(file: string) {
  const text = readFileSync(file, 'utf8')

  /** `owner` is the function around the node, `registry` the object, `given` the name that the node gets. */
  function read(node: Node, owner?: string, registry?: string, given?: string) {
    const place = `${file}:${node.loc.start.line}`
    const isFunction = /Function|Method/.test(node.type)
    // What has no name is drawn by whoever it is handed to.
    const inside = isFunction ? (nameOf(node.id) ?? nameOf(node.key) ?? given) : owner
    if (isFunction && isHookName(inside) && !hooks.has(`${inside}`)) hooks.set(`${inside}`, false)

    if (node.type === 'CallExpression') {
      const isMethod = node.callee.type === 'MemberExpression'
      const callee = nameOf(isMethod ? node.callee.property : node.callee)
      if (callee && isHookName(callee) && inside) {
        if (isHookName(inside)) hooks.set(inside, true)
        if (!mayCallHooks(inside)) found.push({ place, name: inside, hook: callee, isMethod })
      }
      const name = `${nameOf(node.callee.object)}.${callee}`
      if (isMethod && !isHookName(callee)) found.push({ place, name, hook: () => members.get(name) })
    }

    const key = nameOf(node.key ?? node.id ?? node.local)
    const value = node.kind === 'get' ? node.body.body[0]?.argument : (node.value ?? node.init ?? node.imported)
    const hook = nameOf(value)
    if (key && !isHookName(key) && hook && isHookName(hook)) {
      if (/^Object/.test(node.type)) members.set(`${registry}.${key}`, hook)
      else if (/^(VariableDeclarator|ImportSpecifier)$/.test(node.type)) found.push({ place, name: key, hook })
    }

    const isNamed = /^(VariableDeclarator|ObjectProperty)$/.test(node.type)
    const object = node.type === 'VariableDeclarator' ? key : isFunction || isNamed ? undefined : registry
    for (const child of Object.values(node).flat())
      if ((child as Node)?.type && (child as Node).loc && !/^Comment/.test((child as Node).type))
        read(child, inside, object, isNamed ? key : undefined)
  }
  read(parse(text, { sourceType: 'module', plugins: ['typescript', 'jsx'] }).program)
}

for (const file of globSync('{apps/kuvomobile,libs}/**/src/**/*.{ts,tsx}', {
  exclude: (path) => /node_modules|generated$|\.test\./.test(path),
}))
  readFile(file)

for (const { place, name, hook, isMethod } of found) {
  const real = typeof hook === 'string' ? hook : hook()
  // Other things have methods of such names.
  if (!real || hooks.get(real) === false || (isMethod && !hooks.get(real))) continue
  console.error(`${place}: ${name} is a hook by ${real}; the compiler knows it only by a name that begins with "use"`)
  process.exitCode = 1
}
