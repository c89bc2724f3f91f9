// Loaded into every Node process of a run: what a run has started ends with it, also when somebody kills the run.
const { ppid } = process
setInterval(() => {
  if (process.ppid !== ppid) process.exit()
}, 1000).unref()
