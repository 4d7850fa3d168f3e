/**
 * Turns two positions in a list of presets, ordered by risk, into the warning for the client, or
 * into undefined when they are equal. Comparing the positions picks the riskier or the safer
 * wording. The short text is the fallback; the long one needs the new questionnaire and a title at
 * both positions, because it names them along with the range around the recommended preset.
 */
interface Selection {
  /** Of the growth presets, from low risk to high. */
  titles: string[]
  currentPresetIndex: number
  recommendedPresetIndex: number
  isNewQuestionnaire: boolean
}

const riskier = {
  short:
    'You have selected a portfolio that is more risky than the one we suggested based on your answers to the risk questionnaire. Your selection has higher expected returns, but also higher potential losses than your optimal portfolio.',
  long: 'While higher-risk portfolios can offer greater potential for returns, they also come with increased uncertainty and the possibility of losing more than you might be comfortable with. This portfolio may be more volatile than the one we recommend, with larger losses in the short term.',
}

const safer = {
  short:
    'You have selected a portfolio that is less risky than the one we suggested based on your answers to the risk questionnaire. Your selection has lower expected losses, but may not reach your investment objectives.',
  long: 'While lower-risk investments reduce the likelihood of short-term losses, they may also limit the potential for higher returns, which could mean your investments do not grow at the pace needed to meet your objectives. This portfolio may not give you the growth you need for your long-term goals.',
}

/** How many presets on either side of the recommended one suit the client too. */
const tolerance = 2

/** What the choice of another preset than the recommended one means. */
export const getRiskText = ({
  titles,
  currentPresetIndex,
  recommendedPresetIndex,
  isNewQuestionnaire,
}: Selection) => {
  if (currentPresetIndex === recommendedPresetIndex) return undefined
  // Equal positions have already returned, so what is not higher here is lower. The comparison
  // needs no titles: a recommended position of -1 against a choice of 0 still gives the riskier
  // text.
  const { short, long } = currentPresetIndex > recommendedPresetIndex ? riskier : safer
  const recommended = titles[recommendedPresetIndex]
  const current = titles[currentPresetIndex]
  // A position outside the list, such as -1, reads as undefined, and an empty title counts as
  // missing too. Either would leave a gap in the long sentence.
  if (!isNewQuestionnaire || !recommended || !current) return short

  // With titles A to G and D recommended at 3, this reads index 1, B. With A recommended at 0,
  // index -2 holds nothing and the range starts at A.
  const lowest = titles[recommendedPresetIndex - tolerance] ?? titles[0]
  // The same at the upper end: for D at 3 this is index 5, F, and for F at 5 index 7 is past the
  // end, so the range stops at G.
  const highest = titles[recommendedPresetIndex + tolerance] ?? titles.at(-1)
  return `Based on your responses to our risk tolerance questionnaire, we have determined that our portfolios ${lowest} to ${highest} are suitable for your investment needs. We recommend ${recommended} as best suited to your needs, however you may proceed with your current selection of ${current}.\n\n${long}`
}
