import type { AssetClass, Id } from '../../src/api/records/common'
import type { Equity, Security } from '../../src/api/records/securities'
import { findSecurity } from '../find'
import { notFound } from '../http'
import type { World } from '../world'
import { COMPANIES, REGIONS, SECTORS } from './companies'
import { picture } from './setting'

/** Of the twenty companies of a fund, in percent. */
const WEIGHTS = [11, 9.5, 8.2, 7.3, 6.6, 6, 5.5, 5, 4.7, 4.3, 4, 3.8, 3.6, 3.4, 3.2, 3, 2.9, 2.8, 2.7, 2.5]

/** A fund that holds no companies counts as one holding, with an id from here on. */
const FIRST_FUND = 100

const COLORS = ['#2F5D62', '#E8A87C', '#7FB285', '#C38D9E', '#41B3A3', '#E27D60', '#5D6D9E', '#D9B44A']
export const colorOf = (id: Id) => COLORS[(id - 1) % COLORS.length]!

export const regionName = (id: Id) => REGIONS[id - 1]!
export const sectorName = (id: Id) => SECTORS[id - 1]!

const slugOf = (name: string) =>
  name
    .normalize('NFD')
    .toLowerCase()
    .replace(/[^a-z ]/g, '')
    .replace(/ +/g, '-')

/** What a fund owns, and how much of the fund each is. */
export const contentsOf = ({ id, type }: Pick<Security, 'id' | 'type'>): { id: Id; share: number }[] =>
  type === 'STOCK'
    ? WEIGHTS.map((weight, place) => ({ id: 1 + ((7 * id + place) % COMPANIES.length), share: weight / 100 }))
    : [{ id: FIRST_FUND + id, share: 1 }]

type EquityFacts = Pick<Equity, 'id' | 'name' | 'logo' | 'region_id' | 'sector_id'> & {
  equity_type: AssetClass
}

/** A company, or a fund that stands for itself. */
export const equityOf = (world: World, id: Id): EquityFacts => {
  const company = COMPANIES[id - 1]
  if (company) {
    const [name, region, sector] = company
    return {
      id,
      name,
      logo: picture(world, 'logos', slugOf(name)),
      equity_type: 'STOCK',
      region_id: REGIONS.indexOf(region) + 1,
      sector_id: SECTORS.indexOf(sector) + 1,
    }
  }
  const fund = findSecurity(world, id - FIRST_FUND)
  if (!fund || fund.type === 'STOCK') throw notFound()
  return {
    id,
    name: fund.title,
    logo: fund.logo_uri,
    equity_type: fund.type,
    region_id: null,
    sector_id: null,
  }
}

export type SliceType = 'HOLDING' | 'REGION' | 'SECTOR'

/** The texts of the page of a company, a region or a sector. */
export const describeSlice = (world: World, type: SliceType, id: Id) => {
  if (type === 'HOLDING') {
    const { name, logo } = equityOf(world, id)
    const [, region = null, sector = null, business] = COMPANIES[id - 1] ?? []
    return {
      name,
      logo,
      region_name: region,
      sector_name: sector,
      description: business ? `${name} ${business}.` : '',
      website: business ? `${world.origin}/companies/${slugOf(name)}/` : null,
    }
  }
  const name = (type === 'REGION' ? REGIONS : SECTORS)[id - 1]
  if (!name) throw notFound()
  return {
    name,
    logo: null,
    region_name: null,
    sector_name: null,
    description: `The companies that your funds hold in this ${type.toLowerCase()}.`,
    website: null,
  }
}
