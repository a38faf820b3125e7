/** Of the forms that the backend describes. */
export const DetailsFormTestID = {
  DetailsView: 'DetailsView',
  InputField: 'InputField',
  SelectField: 'SelectField',
  Alert: 'Alert',
  EditButton: 'EditButton',
  Phone: 'Phone',
  PhoneCode: 'PhoneCode',
} as const;
