import { getEndpoints } from '@/services'
import { createTransport, createVerbs } from '../client/createClient'
import type { HelpCentreArticle } from '../records/content'

const zendesk = createVerbs(createTransport(() => getEndpoints().zendesk.baseURL).send)

/** The help centre. */
export const HelpCentreApi = {
  fetchSIPPTransfersArticles: () =>
    zendesk.maybeEmpty.get<{ articles?: HelpCentreArticle[] }>(
      `/help_center/sections/${getEndpoints().zendesk.sippSection}-SIPP-transfers/articles`,
    ),
}
