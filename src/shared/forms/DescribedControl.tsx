import type { ComponentType, Ref } from 'react';
import type { Control } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import type { View } from 'react-native';

import type { yup } from '@/core/validation';
import type { InputProps, SelectProps } from '@/design_system/components';

import { FormInput } from './FormInput';
import { FormSelect } from './FormSelect';

/** By field. An empty text stands for none. */
export type DescribedValues = Record<string, string>;

/** What a form asks for. */
export interface DescribedField {
  name: string;
  label: string;
  isRequired: boolean;
  /** What its value has to be like besides. */
  rule?: (value: yup.StringSchema<string>) => yup.StringSchema<string>;
  /** Of a choice. A field without them takes a text. */
  options?: SelectProps<string>['items'];
  searchable?: boolean;
  /** What else a choice changes. */
  follow?: (choice: string) => DescribedValues;
  autoComplete?: InputProps['autoComplete'];
  testID?: string;
}

export interface OwnControlProps {
  control: Control<DescribedValues>;
  name: string;
  label: string;
  disabled: boolean;
  /** Changes other fields. */
  change: (values: DescribedValues) => void;
  ref: Ref<View>;
}

interface DescribedControlProps extends Omit<OwnControlProps, 'name' | 'label'> {
  field: DescribedField;
  /** Of a choice that isn't made yet. */
  placeholder: string;
  /** Takes the place of a text field or a list. */
  OwnControl?: ComponentType<OwnControlProps>;
}

export const DescribedControl = ({
  field,
  placeholder,
  OwnControl,
  change,
  ...rest
}: DescribedControlProps) => {
  const { t } = useTranslation();
  const { name, options, follow, testID } = field;
  const props = { ...rest, name, label: field.isRequired ? `${field.label}*` : field.label };

  if (OwnControl) return <OwnControl {...props} change={change} />;
  if (!options) {
    return (
      <FormInput
        {...props}
        keyboardType={name === 'email' ? 'email-address' : undefined}
        autoComplete={field.autoComplete}
        testID={testID}
      />
    );
  }
  return (
    <FormSelect
      {...props}
      items={options}
      placeholder={placeholder}
      searchable={field.searchable}
      searchPlaceholder={t('profile:label.search_placeholder')}
      onChangeValue={follow && ((choice) => change(follow(choice)))}
      testID={testID}
    />
  );
};
