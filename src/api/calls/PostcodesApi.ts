import { getEndpoints } from '@/services'
import { api } from '../client/api'
import { createTransport, createVerbs } from '../client/createClient'

const lookup = createVerbs(createTransport(() => getEndpoints().postcodesIO.baseURL).send)

export interface FoundAddress {
  line_1: string
  line_2: string
  line_3: string
  /** In capitals. */
  post_town: string
  /** "England". */
  country: string
}

export const PostcodesApi = {
  /** Full postcodes that begin so, from the public lookup. */
  autocompletePostcode: (query: string) =>
    lookup.maybeEmpty.get<{ result?: string[] | null }>(
      `/postcodes/${encodeURIComponent(query)}/autocomplete`,
    ),
  /** The addresses of a postcode. */
  searchByPostcode: (postcode: string) =>
    api.maybeNoList.get<FoundAddress[]>(`/ideal_postcodes/postcodes/${encodeURIComponent(postcode)}/`, {
      filter: 'line_1,line_2,line_3,post_town,country',
    }),
}
