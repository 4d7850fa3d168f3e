import type { RootState } from '../types'

export const getClient = ({ client }: RootState) => client.content

export const getClientStats = ({ client }: RootState) => client.stats

export const getISAAllowance = ({ client }: RootState) => client.allowances?.isa

export const getSIPPAllowance = ({ client }: RootState) => client.allowances?.sipp

export const getPromocodeStatus = ({ client }: RootState) => client.promocodeStatus

export const getSignUpErrors = ({ client }: RootState) => client.apiStatus.errorDetails
