/*
 * Lists three fixed articles for a section whose name ends in -SIPP-transfers; other sections are
 * not found. Ids count from 1 by place in TITLES, so reordering the titles changes which article
 * an id and its link stand for.
 */
import { z } from 'zod'
import { HelpCentreArticle } from '../../src/api/records/content'
import type { Call } from '../http'
import { notFound, OUTSIDE_API, route } from '../http'

const TITLES = [
  'How long does a pension transfer take?',
  'Which pensions can I transfer?',
  'Does a pension transfer cost anything?',
]

const listArticles = ({ world, params }: Call) => {
  if (!params.section?.endsWith('-SIPP-transfers')) throw notFound()
  return {
    articles: TITLES.map((title, place) => ({
      id: place + 1,
      title,
      html_url: `${world.origin}/help/articles/${place + 1}/`,
    })),
  }
}

export const helpCentreRoutes = [
  route('GET', '/help/api/v2/help_center/sections/:section/articles', listArticles, {
    ...OUTSIDE_API,
    answer: z.object({ articles: z.array(HelpCentreArticle) }),
  }),
]
