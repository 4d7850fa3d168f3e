/** What an option of a filter stands for. Null is "any": it chooses nothing. */
export type FilterValue = string | number | boolean | null

/** What a filter holds: nothing, one value or several. */
export type FilterChoice<Value extends FilterValue = FilterValue> = Value | Value[] | null | undefined

type Labels = Partial<Record<string, string>>

export const getNormalizeValue = <Value extends FilterValue>(choice: FilterChoice<Value>): Value[] => {
  if (Array.isArray(choice)) return choice
  return choice === undefined || choice === null ? [] : [choice]
}

// False is a choice, and so is an id of 0.
const countChosen = (choice: FilterChoice) =>
  getNormalizeValue(choice).filter((value) => value !== null && value !== undefined).length

/** The name of a filter's only value. */
export const getSelectedFilterName = (choice: FilterChoice, labels: Labels) => {
  const values = getNormalizeValue(choice)
  return values.length === 1 ? (labels[String(values[0])] ?? null) : null
}

/** What the chip of a filter shows: "Europe", "Region: 3", or nothing. */
export const getChoiceName = (filterName: string, choice: FilterChoice, labels: Labels) => {
  const count = countChosen(choice)
  return count > 1 ? `${filterName}: ${count}` : getSelectedFilterName(choice, labels)
}

export const hasSelectedFilters = (filters: Partial<Record<string, FilterChoice>>) =>
  Object.values(filters).some((choice) => countChosen(choice) > 0)
