import type { Texts } from '../world/inLanguage';

export interface InvoiceField {
  label: Texts;
  type: 'select' | 'input';
  /** The client types that have to fill it in. */
  requiredFor: string[];
  options?: Record<string, Texts>;
  default?: string;
  onlyFor?: string;
}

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
  address: {
    label: { en: 'Address', ar: 'العنوان', de: 'Adresse', 'nb-NO': 'Adresse' },
    type: 'input',
    requiredFor: ['company'],
  },
};
