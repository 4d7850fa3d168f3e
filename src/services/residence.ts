/** Ids of the countries with tax rules of their own. */
export const SPECIAL_COUNTRIES = {
  UK: 2635167,
  USA: 6252001,
  IsleOfMan: 3042225,
  Guernsey: 3042362,
  Jersey: 3042142,
}

type CountryId = number | null | undefined

const isIn = (country: keyof typeof SPECIAL_COUNTRIES) => (id: CountryId) => id === SPECIAL_COUNTRIES[country]

export const hasTaxResidenceFromUK = isIn('UK')
export const hasTaxResidenceFromUSA = isIn('USA')
export const hasTaxResidenceFromIsleOfMan = isIn('IsleOfMan')
export const hasTaxResidenceFromGuernsey = isIn('Guernsey')
export const hasTaxResidenceFromJersey = isIn('Jersey')

/** The United Kingdom and the islands that belong to its crown. */
export const hasTaxResidenceFromUKTerritory = (id: CountryId) =>
  hasTaxResidenceFromUK(id) ||
  hasTaxResidenceFromIsleOfMan(id) ||
  hasTaxResidenceFromGuernsey(id) ||
  hasTaxResidenceFromJersey(id)
