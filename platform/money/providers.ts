import type { TransferProvider } from '../../src/api/records/content'
import { picture } from '../catalogue/setting'
import type { World } from '../world'

type Outline = Pick<TransferProvider, 'id' | 'name' | 'regulatory_type'> & Partial<TransferProvider>

const OUTLINES: Outline[] = [
  { id: 3, name: 'Old ISA Co', regulatory_type: 'ISA', regexp: '^[0-9]{8}$' },
  { id: 4, name: 'Harbour Savings', regulatory_type: 'ISA', signature_type: 'WET_PARTIAL' },
  {
    id: 5,
    name: 'Quill Invest',
    regulatory_type: 'ISA',
    regexp: '^Q[0-9]{5}$',
    error_message: 'Quill account numbers are a Q and five digits',
    signature_type: 'Electronic',
  },
  { id: 11, name: 'Vanguard', regulatory_type: 'SIPP', regexp: '^[0-9]{7}$' },
  { id: 12, name: 'Meridian Pensions', regulatory_type: 'SIPP' },
  { id: 13, name: 'Tidewater Retirement Plans', regulatory_type: 'SIPP' },
  { id: 14, name: 'Lantern Pensions', regulatory_type: 'SIPP' },
]

/** Who clients transfer ISAs and pensions from. */
export const providersOf = (world: Pick<World, 'origin'>): TransferProvider[] =>
  OUTLINES.map((outline) => ({
    regexp: null,
    error_message: null,
    signature_type: null,
    logo: picture(world, 'logos', outline.name.toLowerCase().replaceAll(' ', '-')),
    ...outline,
  }))
