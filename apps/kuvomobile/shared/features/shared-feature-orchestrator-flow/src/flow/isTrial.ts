/** Whether a process runs on the phone alone, to find out who would want it. */
export const isTrial = (processId: string) => processId.startsWith('fake-')
