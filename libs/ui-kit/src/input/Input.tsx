import { inputWith } from './inputWith'

export const Input = inputWith()
