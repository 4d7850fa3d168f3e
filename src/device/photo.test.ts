import { ImageManipulator } from 'expo-image-manipulator'

/**
 * Jest lifts the `jest.mock` below above this line, so the real module still gets the mocked
 * manipulator.
 */
const { getResizedPhotoUri } = jest.requireActual<typeof import('./photo')>('./photo.ts')

jest.mock('expo-image-manipulator', () => ({ ImageManipulator: { manipulate: jest.fn() } }))

test.each(['file:///data/photo.jpg', 'file:/data/photo.jpg', '/data/photo.jpg'])(
  'a phone can upload the shrunk photo it wrote to %s',
  async (uri) => {
    const resize = jest.fn(() => ({ renderAsync: async () => ({ saveAsync: async () => ({ uri }) }) }))
    jest.mocked(ImageManipulator.manipulate).mockReturnValue({ resize } as never)

    expect(await getResizedPhotoUri('file:///camera.heic', { height: 1080 })).toBe('file:///data/photo.jpg')
    expect(resize).toHaveBeenCalledWith({ height: 1080 })
  },
)
