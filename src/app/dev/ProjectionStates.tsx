/*
 * Shows the slider, the growth projection, the allocation lists and the past performance with
 * sample figures computed or written out here. The projection is worked out once at load from a
 * yearly rate, and the same number of years sets both its points and the charts' duration. Only
 * the first slider has state; the rest is fixed.
 */
import { useState } from 'react'
import { AllocationList, GrowthProjectionChart, PastPerformance, PresetAllocation } from '@/components'
import { Slider } from '@/ui'
import { Group } from './Group'

const years = 10

/**
 * Gives years + 1 points, from 0 to 10. The rate compounds on all that was paid in so far: at 0.07
 * the last point is (5000 + 6000) * 1.07 ** 10, about 21639, and at 0 it is the 11000 paid in.
 */
const grow = (rate: number) =>
  Array.from({ length: years + 1 }, (_, x) => ({ x, y: (5000 + 600 * x) * (1 + rate) ** x }))

const data = { 5: grow(0.07), 25: grow(0.05), 75: grow(0.02), 95: grow(-0.01), contributions: grow(0) }
/**
 * Every series starts at 5000 and rises from there, and series 5 has the highest rate, so these
 * two bounds hold all of them.
 */
const projection = { data, min_y: 5000, max_y: Math.max(...data[5].map(({ y }) => y)) }

/**
 * The average is compounded: 0.8944 * 1 * 1.1054 is about 0.9887, whose cube root 0.9962 means
 * -0.38 a year.
 */
const past_performance = {
  yearly: { 2022: '-10.56', 2023: '0', 2024: '10.54' },
  best_year: '10.54',
  worst_year: '-10.56',
  average_annual_return: '-0.38',
  worst_12m_period: '-11.55',
}

const allocation = [
  {
    type: 'Equities',
    amount: 62.5,
    items: [
      {
        id: 1,
        security_id: 1,
        title: 'An ETF with a name too long for one line',
        amount: 50,
        total_value: '812.40',
      },
      { id: 2, security_id: 2, title: 'Without a value', amount: 12.5 },
    ],
  },
]

/** What a managed portfolio may grow to, and what it is made of. */
export const ProjectionStates = () => {
  // Counts from 0 while the text adds 1, so this starts as Level 5, and the limits 2 and 6 read as
  // levels 3 and 7.
  const [level, setLevel] = useState(4)
  return (
    <>
      <Group title="Slider: with limits, and with nothing to choose">
        <Slider
          label="Level"
          valueText={`Level ${level + 1}`}
          value={level}
          minimumValue={0}
          maximumValue={9}
          lowerLimit={2}
          upperLimit={6}
          selectedMarks={[4]}
          onValueChange={setLevel}
        />
        <Slider label="Shut" valueText="None" value={0} minimumValue={0} maximumValue={0} />
      </Group>
      <Group title="GrowthProjectionChart: off its target, and empty">
        <GrowthProjectionChart projection={projection} duration={years} target={19_000} />
        <GrowthProjectionChart projection={null} duration={years} />
      </Group>
      <Group title="PresetAllocation: of an unknown preset">
        <PresetAllocation presetId={0} />
      </Group>
      <Group title="AllocationList">
        <AllocationList data={allocation} onItemPress={() => {}} />
      </Group>
      <Group title="PastPerformance">
        <PastPerformance preset={{ past_performance }} />
      </Group>
    </>
  )
}
