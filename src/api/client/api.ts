import { getEndpoints } from '@/services'
import { createTransport, createVerbs } from './createClient'

const { send, getBaseURL, setBaseURL } = createTransport(() => getEndpoints().brimvale.baseURL)

export const api = { ...createVerbs(send), getBaseURL, setBaseURL }
