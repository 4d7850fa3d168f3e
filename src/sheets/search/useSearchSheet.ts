import { useEffect, useState } from 'react'

type Search<Item> = {
  /** The rows for a text, the empty one too. */
  filter: (query: string) => readonly Item[] | Promise<readonly Item[]>
  initialSearchQuery?: string
}

export const useSearchSheet = <Item>({ filter, initialSearchQuery = '' }: Search<Item>) => {
  const [initial, setInitial] = useState(initialSearchQuery)
  const [searchQuery, setSearchQuery] = useState(initialSearchQuery)
  const [searchResults, setSearchResults] = useState<readonly Item[]>([])
  const [fetching, setFetching] = useState(false)
  if (initial !== initialSearchQuery) {
    setInitial(initialSearchQuery)
    setSearchQuery(initialSearchQuery)
  }

  useEffect(() => {
    let isLatest = true
    const find = async () => {
      setFetching(true)
      const results = await filter(searchQuery)
      // An answer for an older text may arrive after that for the newer one.
      if (!isLatest) return
      setSearchResults(results)
      setFetching(false)
    }
    find()
    return () => {
      isLatest = false
    }
  }, [searchQuery, filter])

  return { searchQuery, setSearchQuery, searchResults, fetching }
}
