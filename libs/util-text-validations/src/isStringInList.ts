const plain = (text: string) => text.trim().toLowerCase()

/** Whether it stands in the list already, whatever its capitals and the blanks around it. */
export const isStringInList = (text: string, list: readonly string[]) => list.map(plain).includes(plain(text))
