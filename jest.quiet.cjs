// What a test leaves waiting, such as a cache that would empty itself in five minutes, must not hold up its worker.
for (const name of ['setTimeout', 'setInterval']) {
  const start = globalThis[name]
  globalThis[name] = (...given) => {
    const timer = start(...given)
    timer?.unref?.()
    return timer
  }
}

// Tells how busy the machine is, not what is wrong.
const { warn } = console
console.warn = (...said) => {
  if (!/Middleware took \d+ms/.test(said[0])) warn(...said)
}
