import { Layout } from '@/ui'

export const DashboardScreen = () => <Layout safeTop />
