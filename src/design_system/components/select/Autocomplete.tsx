import { Typography } from '@/design_system/components/Typography';
import { useTheme } from '@/design_system/theme';

import { Select, type SelectProps } from './Select';

type AutocompleteProps<Value> = Omit<
  SelectProps<Value>,
  'searchable' | 'isSearchOverControl' | 'emptyResult'
> & {
  /** Shown when the search finds nothing. */
  emptyListText?: string;
};

/** A dropdown list that is searched by typing into it. */
export const Autocomplete = <Value,>({ emptyListText, ...rest }: AutocompleteProps<Value>) => {
  const { theme } = useTheme();
  return (
    <Select
      {...rest}
      searchable
      isSearchOverControl
      emptyResult={
        <Typography type="controlLarge" style={{ color: theme.colorTextMuted }}>
          {emptyListText || 'Nothing found'}
        </Typography>
      }
    />
  );
};
