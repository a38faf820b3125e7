/** Their names are written in the driver's language. */
export const operatorSetup = {
  isEnabled: true,
  countries: ['NL', 'BG', 'DE', 'LT', 'US'],
  defaultCountry: 'NL',
};
