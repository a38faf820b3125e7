import { SelectOperatorCountryContainer } from './SelectOperatorCountryContainer';

export const SelectOperatorCountryScreen = () => <SelectOperatorCountryContainer />;
