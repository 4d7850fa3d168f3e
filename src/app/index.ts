import { registerRootComponent } from 'expo'
import { crash } from '@/device'
import { AnalyticService, CustomerIOService, FacebookService } from '@/services'
import { RootContainer } from './RootContainer'
import { start } from './start'

// The crash reports start first, so that they cover all that follows.
crash.start()
FacebookService.init()
CustomerIOService.init()
AnalyticService.init()

// What is stored is read while the first components load.
start()

registerRootComponent(crash.wrap(RootContainer))
