/**
 * What a country calls the number by which its citizens are known. Null: they give none. Citizens of any other
 * country give the number of their passport.
 */
export const nicTitles: Record<number, string | null> = {
  2782113: null, // Austria
  2802361: 'Belgian National Number (Numéro de registre national – Rijksregisternummer)', // Belgium
  732800: 'Bulgarian Personal Number', // Bulgaria
  3077311: 'National identification number (Rodné číslo)', // Czechia
  2921044: null, // Germany
  2623032: 'Personal identity code (10 digits alphanumerical DDYYMMXXXX)', // Denmark
  453733: 'Estonian Personal Identification Code (Isikukood)', // Estonia
  2510769: 'Tax identification number (Código de identificación fiscal)', // Spain
  660013: 'Personal identity code', // Finland
  3017382: null, // France
  2635167: null, // United Kingdom
  390903: '10 DSS digit investor share', // Greece
  3202326: 'Personal Identification Number (OIB – Osobni identifikicijski broj)', // Croatia
  719819: null, // Hungary
  2963597: null, // Ireland
  2629691: 'Personal Identity Code (Kennitala)', // Iceland
  3175395: 'Fiscal code (Codice fiscale)', // Italy
  597427: 'Personal code (Asmens kodas)', // Lithuania
  2960313: null, // Luxembourg
  458258: 'Personal code (Personas kods)', // Latvia
  2562770: 'National Identification Number ', // Malta
  3144096: '11 digit personal ID (Foedselsnummer)', // Norway
  798544: 'National Identification Number (PESEL)', // Poland
  2264397: 'Tax number (Número de Identificação Fiscal)', // Portugal
  798549: 'National Identification Number (Cod Numeric Personal)', // Romania
  2661886: 'Personal identity number', // Sweden
  3190538: 'Personal Identification Number (EMŠO: Enotna Matična Številka Občana)', // Slovenia
  3057568: 'Personal number (Rodné číslo)', // Slovakia
}
