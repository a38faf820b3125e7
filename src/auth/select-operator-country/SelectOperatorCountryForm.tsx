/*
 * Lists the operator's countries with their flags, adds an entry for any other country, and hands
 * the code of the pressed one to `onSubmit`. The countries come from the operator setup query;
 * scroll offset and content size go up to the owner. An overlay is shown while the query runs or
 * the owner is busy.
 */
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, View } from 'react-native';

import { useOperatorSetupQuery } from '@/core/operator-setup/OperatorSetupEndpoints';
import { Icon, Item } from '@/design_system/components';
import { globe, rtlChevronIcon } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { Countries } from '@/shared/countries/Countries';
import { LoadingOverlay } from '@/shared/LoadingOverlay';

import { CountryFlag, countryFlagHeight, countryFlagWidth } from './CountryFlag';

interface SelectOperatorCountryFormProps {
  onSubmit: (country: string) => void;
  isLoading: boolean;
  onScroll: (offset: number) => void;
  onContentSizeChange: (width: number, height: number) => void;
}

/**
 * Stands in the list beside real country codes: it serves as key, picks the globe icon, and
 * reaches `onSubmit` like a country's code.
 */
const OTHER = 'other';

export const SelectOperatorCountryForm = ({
  onSubmit,
  isLoading,
  onScroll,
  onContentSizeChange,
}: SelectOperatorCountryFormProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { data, isFetching } = useOperatorSetupQuery();

  const countries = data?.countries ?? [];
  const other = { code: OTHER, name: t('message:select-operator-country.other') };
  // Without countries the list stays empty, so "other" is not offered alone while the setup is
  // still loading.
  return (
    <View style={styles.form}>
      <FlatList
        data={countries.length ? [...countries, other] : []}
        keyExtractor={({ code }) => code}
        renderItem={({ item: { code, name } }) => (
          <Item
            title={name}
            titleStyle={styles.name}
            leftElement={<CountryMark code={code} />}
            rightElement={<Icon icon={rtlChevronIcon} size="M" />}
            onPress={() => onSubmit(code)}
          />
        )}
        contentContainerStyle={styles.list}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
        onContentSizeChange={onContentSizeChange}
        scrollEventThrottle={16}
      />
      {(isFetching || isLoading) && <LoadingOverlay />}
    </View>
  );
};

const CountryMark = ({ code }: { code: string }) => {
  const flag = Countries[code]?.flag;
  if (flag) return <CountryFlag countryFlag={flag} />;
  // The globe gets a margin of (25 - 32) / 2 = -3.5 on each side, so its box of 32 takes up the 25
  // of a flag. Another code without a flag gets no mark.
  return code === OTHER ? <Icon icon={globe} size="M" style={marks.other} /> : null;
};

// The icon's box is wider than a flag: the names stand in one line.
const marks = StyleSheet.create({ other: { marginHorizontal: (countryFlagWidth - 32) / 2 } });

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    form: { flex: 1 },
    list: { gap: theme.spacingXXS },
    name: {
      fontFamily: theme.fonts.fontsHeadingsH1FontFamily,
      fontSize: theme.fonts.fontsHeadingsH1FontSize,
      lineHeight: countryFlagHeight,
    },
  }),
);
