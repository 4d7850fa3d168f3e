import { startTransition, useEffect, useRef, useState } from 'react'
import type { Security, SecurityQuery } from '@/api'
import { attemptCall, checkIOResponse, SecuritiesApi } from '@/api'

/** Milliseconds without a key before a text is sent. */
const typingPause = 250

/** Undefined when the search has failed, or nobody waits for it any more. */
const search = async (query: SecurityQuery, isWanted: () => boolean) => {
  const response = await attemptCall(() => SecuritiesApi.fetchSecurities(query))
  if (!isWanted() || !checkIOResponse(response)) return undefined
  return response.data?.filter((security) => security.is_visible_in_universe)
}

interface Search {
  /** Absent while the client looks for nothing. */
  query?: SecurityQuery
  /** What the list shows then. */
  unsearched: Security[]
  /** While this is true no search is sent. The latest one follows afterwards. */
  isPaused?: boolean
}

/**
 * The ETFs of a list that the client can search. Until the answer to the latest query has come, the list stays as it
 * was; if it opened with a query, it is undefined until then.
 */
export const useFoundSecurities = ({ query, unsearched, isPaused = false }: Search) => {
  const [found, setFound] = useState<Security[] | 'unsearched'>()
  if (!query && found !== 'unsearched') setFound('unsearched')

  // As a text, so that a new object with the same content sends no new request.
  const asked = query && JSON.stringify(query)
  const text = query?.search ?? ''
  const lastText = useRef(text)
  useEffect(() => {
    const isTyping = text !== lastText.current
    lastText.current = text
    if (!asked || isPaused) return
    let isWanted = true
    const ask = async () => {
      const securities = await search(JSON.parse(asked), () => isWanted)
      if (!isWanted) return
      // After a failure the list stays, or shows all ETFs if it has shown none yet. As a transition, the drawing of
      // the cards doesn't hold up the client's typing.
      startTransition(() => setFound((shown) => securities ?? shown ?? 'unsearched'))
    }
    const timer = setTimeout(ask, isTyping ? typingPause : 0)
    return () => {
      isWanted = false
      clearTimeout(timer)
    }
  }, [asked, text, isPaused])

  const isAnswered = Boolean(query) && Array.isArray(found)
  return { securities: !query || found === 'unsearched' ? unsearched : found, isAnswered }
}
