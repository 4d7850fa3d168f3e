export { askSystem } from './askSystem'
export { pickFile } from './pickFile'
export { uploadPhoto } from './uploadPhoto'
