import type { AssetClass, Equity, Id, Security } from '../../src/api/records'
import { notFound } from '../http'
import type { World } from '../world'
import { picture } from './setting'

const COMPANIES = 51
const REGIONS = 6
const SECTORS = 8
const COMPANIES_OF_A_FUND = 20

/** Funds that hold no companies count as one thing each, numbered from here on. */
const FIRST_FUND = 100

const COLORS = ['#2F5D62', '#E8A87C', '#7FB285', '#C38D9E', '#41B3A3', '#E27D60', '#5D6D9E', '#D9B44A']
export const colorOf = (id: Id) => COLORS[(id - 1) % COLORS.length]!

const regionOf = (company: Id): Id => 1 + (company % REGIONS)
const sectorOf = (company: Id): Id => 1 + (company % SECTORS)

export const regionName = (id: Id) => `Region ${id}`
export const sectorName = (id: Id) => `Sector ${id}`

/** What a fund owns, and how much of the fund each is. */
export const contentsOf = ({ id, type }: Pick<Security, 'id' | 'type'>): { id: Id; share: number }[] =>
  type === 'STOCK'
    ? Array.from({ length: COMPANIES_OF_A_FUND }, (_, place) => ({
        id: 1 + ((7 * id + place) % COMPANIES),
        share: 1 / COMPANIES_OF_A_FUND,
      }))
    : [{ id: FIRST_FUND + id, share: 1 }]

type EquityFacts = Pick<Equity, 'id' | 'name' | 'logo' | 'region_id' | 'sector_id'> & {
  equity_type: AssetClass
}

/** A company, or a fund that stands for itself. */
export const equityOf = (world: World, id: Id): EquityFacts => {
  if (id >= 1 && id <= COMPANIES) {
    return {
      id,
      name: `Company ${id}`,
      logo: picture(world, 'logos', `company-${id}`),
      equity_type: 'STOCK',
      region_id: regionOf(id),
      sector_id: sectorOf(id),
    }
  }
  const fund = world.securities.find((security) => security.id === id - FIRST_FUND)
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
    const { name, logo, region_id, sector_id } = equityOf(world, id)
    return {
      name,
      logo,
      region_name: region_id ? regionName(region_id) : null,
      sector_name: sector_id ? sectorName(sector_id) : null,
      description: region_id ? `${name} makes things that people in ${regionName(region_id)} need.` : '',
      website: region_id ? `${world.origin}/companies/${id}/` : null,
    }
  }
  const count = type === 'REGION' ? REGIONS : SECTORS
  if (!Number.isInteger(id) || id < 1 || id > count) throw notFound()
  const name = type === 'REGION' ? regionName(id) : sectorName(id)
  return {
    name,
    logo: null,
    region_name: null,
    sector_name: null,
    description: `All companies of ${name} that your funds hold.`,
    website: null,
  }
}
