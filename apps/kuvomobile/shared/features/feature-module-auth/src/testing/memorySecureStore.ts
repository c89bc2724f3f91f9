/** The secure store of a test: `slots` is what the phone keeps, `prompt` what the person does when asked. */
export const phone = {
  slots: new Map<string, string>(),
  prompts: 0,
  prompt: async () => {},
}

type Access = { requireAuthentication: boolean }

async function ask({ requireAuthentication }: Access) {
  if (!requireAuthentication) return
  phone.prompts += 1
  await phone.prompt()
}

export const secureStore = {
  async getItem(name: string, access: Access) {
    const value = phone.slots.get(name) ?? null
    if (value !== null) await ask(access)
    return value
  },
  async setItem(name: string, value: string, access: Access) {
    await ask(access)
    phone.slots.set(name, value)
  },
  async removeItem(name: string) {
    phone.slots.delete(name)
  },
  isLasting: async () => true,
}
