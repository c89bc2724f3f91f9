// The sheet's own text input asks for phone functions that a browser lacks, and no keyboard covers a sheet there.
export { TextInput as SheetTextInput } from 'react-native'
