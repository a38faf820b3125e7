/*
 * Describes the form for invoice details: its fields, their labels in four languages, and which
 * client type has to fill in what. The choice in `client_type` decides about the others, as their
 * `requiredFor` and `onlyFor` name its options. The order of the keys is the order of the form.
 * Country names are not written out but asked of `nameCountry` while the module loads.
 */
import { nameCountry, type Texts } from '../world/inLanguage';

export interface InvoiceField {
  label: Texts;
  type: 'select' | 'input';
  /** The client types that have to fill it in. */
  requiredFor: string[];
  /**
   * Present on the two selects only. The key is the value, the texts are what the driver reads.
   */
  options?: Record<string, Texts>;
  /**
   * Has to be a key of `options`, as "individual" is.
   */
  default?: string;
  /**
   * The one client type that the field is for. Without it, as with `address`, the field belongs to
   * both.
   */
  onlyFor?: string;
}

const languages = ['en', 'ar', 'de', 'nb-NO'] as const;

/**
 * For "NL" it asks for the name four times and gives one object with the keys en, ar, de and
 * nb-NO. It has to stand above `invoiceFields`, which calls it at once.
 */
const countryNames = (code: string) =>
  Object.fromEntries(languages.map((language) => [language, nameCountry(code, language)])) as Texts;

/** In the order of the form. */
export const invoiceFields: Record<string, InvoiceField> = {
  client_type: {
    label: { en: 'Client type', ar: 'نوع العميل', de: 'Art des Kunden', 'nb-NO': 'Kundetype' },
    type: 'select',
    requiredFor: ['individual', 'company'],
    options: {
      individual: { en: 'Individual', ar: 'فرد', de: 'Privatperson', 'nb-NO': 'Privatperson' },
      company: { en: 'Company', ar: 'شركة', de: 'Firma', 'nb-NO': 'Bedrift' },
    },
    default: 'individual',
  },
  name: {
    label: { en: 'Name', ar: 'الاسم', de: 'Name', 'nb-NO': 'Navn' },
    type: 'input',
    requiredFor: ['individual', 'company'],
  },
  vat_number: {
    label: { en: 'VAT number', ar: 'الرقم الضريبي', de: 'USt-IdNr.', 'nb-NO': 'MVA-nummer' },
    type: 'input',
    requiredFor: ['company'],
    onlyFor: 'company',
  },
  individual_country: {
    label: { en: 'Country', ar: 'البلد', de: 'Land', 'nb-NO': 'Land' },
    type: 'select',
    requiredFor: ['individual'],
    options: Object.fromEntries(
      ['BE', 'BG', 'DE', 'HU', 'LT', 'NL', 'US'].map((code) => [code, countryNames(code)]),
    ),
    onlyFor: 'individual',
  },
  email: {
    label: {
      en: 'E-mail for invoices',
      ar: 'البريد الإلكتروني للفواتير',
      de: 'E-Mail für Rechnungen',
      'nb-NO': 'E-post for fakturaer',
    },
    type: 'input',
    requiredFor: [],
  },
  address: {
    label: { en: 'Address', ar: 'العنوان', de: 'Adresse', 'nb-NO': 'Adresse' },
    type: 'input',
    requiredFor: ['company'],
  },
};
