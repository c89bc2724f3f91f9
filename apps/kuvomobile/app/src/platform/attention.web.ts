// A browser's window tells the query cache itself.
export {}
