import { useAppSelector } from '@/hooks'
import { getCollectionBySlug, getVisibleSecurities } from '@/store'

/** In the order of the whole range, not of their collection. */
export const usePopularETFs = () => {
  const visible = useAppSelector(getVisibleSecurities)
  const ids = useAppSelector((state) => getCollectionBySlug(state, 'popular-etfs')?.security_ids)
  return { etfsCount: visible.length, popularETFs: visible.filter(({ id }) => ids?.includes(id)) }
}
