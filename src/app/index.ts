import { registerRootComponent } from 'expo'
import { crash } from '@/device'
import { AnalyticService, CustomerIOService, FacebookService } from '@/services'
import { RootContainer } from './RootContainer'

// The first one, so that it hears of whatever goes wrong from here on.
crash.start()
FacebookService.init()
CustomerIOService.init()
AnalyticService.init()

registerRootComponent(crash.wrap(RootContainer))
