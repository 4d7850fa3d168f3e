/** The positions that a client may choose among `count` growth presets, around the recommended one. */
export const getRiskWindow = (recommended: number, count: number, isNewQuestionnaire: boolean) => ({
  lowerLimit: isNewQuestionnaire ? Math.max(recommended - 2, 0) : 0,
  upperLimit: Math.min(recommended + (isNewQuestionnaire ? 2 : 3), count - 1),
})
