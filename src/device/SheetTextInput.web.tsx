// The sheet library's input fails in a browser, where no keyboard covers the sheet anyway.
export { TextInput as SheetTextInput } from './TextInput'
