// The sheet's own input fails in a browser, which needs none.
export { TextInput as SheetTextInput } from './TextInput'
