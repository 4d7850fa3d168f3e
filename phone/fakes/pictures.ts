/*
 * Plays the camera, the photo and document pickers, the image manipulator and the file system, all
 * over one shared map of files on the phone. Whatever takes, picks or saves a picture puts bytes
 * into that map and hands back their address, which a form, a file object or the manipulator can
 * then look up. Permissions and the client's choices are read from the phone at the moment of each
 * call, so a journey can change them between steps.
 */
import { readFileSync } from 'node:fs'
import { noteFault } from '../harness/faults'
import { fakeExpoModule, getPermission, later, requestPermission } from './native'
import { phone } from './phone'
import { fakeView } from './views'

const picture = readFileSync(require.resolve('../../assets/favicon.png'))
const pdf = Buffer.from('%PDF-1.4\n%%EOF\n')
/**
 * Only told to the app: the bytes behind each photo are the favicon's, whatever size is named.
 */
const photoSize = { width: 3000, height: 4000 }

/** Where Android's picker finds a document that lies on the net. It can't be read as a file. */
const address = 'content://com.google.android.apps.docs.storage/document/acc%3D1%3Bdoc%3Dencoded%3DAbC%2Bd'

/** Leaves a file in the app's cache, where a form can find it. */
const save = (folder: string, extension: string, content: Buffer = picture) => {
  // The count of files gives the name: with two on the phone, the next camera picture ends in
  // "Camera/2.jpg".
  const uri = `file:///data/cache/${folder}/${phone.files.size}.${extension}`
  phone.files.set(uri, content)
  return uri
}

/**
 * The asset is made only when something is chosen, so a cancelled picker leaves no file behind.
 */
const pick = (getAsset: () => object) =>
  later(() =>
    phone.cancelsPicker ? { canceled: true, assets: null } : { canceled: false, assets: [getAsset()] },
  )

const pickPhoto = () =>
  pick(() => ({
    ...photoSize,
    uri: save('ImagePicker', 'jpeg'),
    type: 'image',
    fileName: 'photo.jpeg',
    fileSize: picture.length,
    mimeType: 'image/jpeg',
    ...{ assetId: null, base64: null, exif: null, duration: null, rotation: null },
  }))

const pickDocument = ({ copyToCacheDirectory }: { copyToCacheDirectory: boolean }) =>
  pick(() => {
    // Android tells of the choice on the thread that draws, and the picker copies there (`DocumentPickerModule.kt`).
    if (copyToCacheDirectory && phone.system === 'android')
      noteFault('Nothing is drawn until the picked document has come')
    // Without the copy, the address isn't among the phone's files: File can read it, but a form
    // that names it notes a fault.
    return {
      uri: copyToCacheDirectory ? save('DocumentPicker', 'pdf', pdf) : address,
      name: 'statement',
      mimeType: 'application/pdf',
      size: pdf.length,
      lastModified: Date.now(),
    }
  })

/**
 * Every step hands back the same context and changes nothing, so calls can be chained in any
 * order. The source is looked up only on rendering, which is where a missing file fails.
 */
const manipulate = (uri: string) => {
  const release = () => {}
  const saveAsync = async () => ({ ...photoSize, uri: save('ImageManipulator', 'jpg') })
  const renderAsync = async () => {
    if (!phone.files.has(uri)) throw new Error(`Could not load the image: ${uri}`)
    return { ...photoSize, saveAsync, release }
  }
  // May name the context ahead of its definition because it runs only when a step is called.
  const same = (): object => context
  const context = { resize: same, crop: same, rotate: same, flip: same, renderAsync, release }
  return context
}

/**
 * Shared by the camera and the image picker, so an answer given to one holds for the other.
 */
const cameraPermission = {
  getCameraPermissionsAsync: () => getPermission('camera'),
  requestCameraPermissionsAsync: () => requestPermission('camera'),
}

/**
 * Being async, it turns a missing permission into a rejected promise, and nothing is taken or
 * saved.
 */
const withCamera = async <T>(take: () => T) => {
  if (phone.permissions.camera !== 'granted') throw new Error('Missing permission: android.permission.CAMERA')
  return take()
}

/** Since Android 13 the system's picker needs no permission. */
const allowLibrary = async () => ({ status: 'granted', granted: true, canAskAgain: true, expires: 'never' })

class File {
  uri: string
  constructor(...parts: (string | Directory)[]) {
    this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/')
  }
  get exists() {
    return phone.files.has(this.uri)
  }
  async bytes() {
    // The net document has no entry in the map, so its bytes are given here.
    const content = this.uri === address ? pdf : phone.files.get(this.uri)
    if (!content) throw new Error(`No such file: ${this.uri}`)
    return new Uint8Array(content)
  }
  write(content: Uint8Array) {
    if (!folders.has(this.uri.replace(/\/[^/]*$/, ''))) throw new Error(`No folder for ${this.uri}`)
    phone.files.set(this.uri, Buffer.from(content))
  }
}

/** Those that the app itself has made. */
const folders = new Set<string>()

const getFilesIn = (folder: string) => [...phone.files.keys()].filter((uri) => uri.startsWith(folder))

class Directory {
  uri: string
  constructor(...parts: string[]) {
    this.uri = parts.join('/')
  }
  get exists() {
    // Judged by the files inside, not by whether create was called, so a folder that a picker has
    // filled exists too.
    return getFilesIn(this.uri).length > 0
  }
  create() {
    folders.add(this.uri)
  }
  delete() {
    // Forgetting the folder as well means that it has to be created again before the next write.
    folders.delete(this.uri)
    for (const uri of getFilesIn(this.uri)) phone.files.delete(uri)
  }
}

/** The camera, the pickers, and what resizes their pictures. */
export const fakePictures = () => {
  // Links the view with its takePicture method: until the view has started, a picture is asked for
  // in vain and its promise stays open.
  let hasStarted = false
  const viewMethods = {
    // `takePicture` of `ExpoCameraView.kt` answers nobody as long as there is no `imageCaptureUseCase`.
    takePicture: () =>
      hasStarted
        ? withCamera(() => ({ ...photoSize, uri: save('Camera', 'jpg'), format: 'jpg' }))
        : new Promise(() => {}),
    pausePreview: async () => {},
    resumePreview: async () => {},
  }
  fakeExpoModule('ExpoCamera', { ...cameraPermission, ViewPrototypes: { ExpoCamera: viewMethods } })
  fakeView('ExpoCamera', ({ onCameraReady }) => {
    hasStarted = false
    // Left on the phone so that a journey with a slow camera can start it later. Starting both
    // lets pictures be taken and tells the app that the camera is ready.
    phone.startCamera = () => {
      hasStarted = true
      onCameraReady({ nativeEvent: {} })
    }
    if (phone.permissions.camera === 'granted' && !phone.isCameraSlow) phone.startCamera()
  })
  fakeExpoModule('ExponentImagePicker', {
    ...cameraPermission,
    getMediaLibraryPermissionsAsync: allowLibrary,
    requestMediaLibraryPermissionsAsync: allowLibrary,
    launchImageLibraryAsync: pickPhoto,
    // Asks first and then checks, so a client who refuses makes the launch fail instead of
    // returning a cancelled choice.
    launchCameraAsync: () => requestPermission('camera').then(() => withCamera(pickPhoto)),
    getPendingResultAsync: async () => null,
  })
  fakeExpoModule('ExpoDocumentPicker', { getDocumentAsync: pickDocument })
  fakeExpoModule('ExpoImageManipulator', { manipulate })
  fakeExpoModule('ExpoImage', {
    clearMemoryCache: async () => true,
    clearDiskCache: async () => new Directory('file:///data/cache/image_manager_disk_cache').delete(),
  })
  // Replaces the whole package, because its own mock of the native side knows none of the phone's files.
  jest.doMock('expo-file-system', () => ({ File, Directory, Paths: { cache: 'file:///data/cache' } }))
}
