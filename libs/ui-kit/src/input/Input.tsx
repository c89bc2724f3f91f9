import { TextInput } from 'react-native'
import { inputWith } from './inputWith'

export const Input = inputWith(TextInput)
