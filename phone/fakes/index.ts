import { fakeExpo } from './expo'
import { fakeNetworking } from './networking'
import { fakePictures } from './pictures'
import { fakeSdks } from './sdks'
import { fakeSQLite } from './sqlite'
import { fakeSystem } from './system'
import { fakeViews } from './views'

/** Called before each start of the app. Each fake has the shape that its library's source shows for the phone. */
export const installFakes = () => {
  for (const fake of [fakeViews, fakeSystem, fakeNetworking, fakeExpo, fakeSQLite, fakePictures, fakeSdks])
    fake()
}
