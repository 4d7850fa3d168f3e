import { Layout } from '@/ui'

export const ETFRangeScreen = () => <Layout safeTop />
