export { useReportIO } from './useReportIO'
