export interface AreaPoint {
  /** The step on the horizontal scale: 0, 1, 2 and so on. */
  x: number
  /** In pounds. */
  y: number
}

/** A line along `begin`, or the band between `begin` and `end`. Both run from left to right. */
export interface AreaSeries {
  begin: AreaPoint[]
  end?: AreaPoint[]
  isArea?: boolean
}

export interface AreaOptions {
  stroke?: string
  fill?: string
  dashed?: boolean
}
