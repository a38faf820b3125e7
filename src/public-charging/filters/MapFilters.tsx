import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { MapFilters as Filters } from '@/backend/map';
import { Alert, ItemsGroup, Loader, Typography } from '@/design_system/components';
import { themedStyles, useTheme } from '@/design_system/theme';
import { ElectricityTypeEnum, type FiltersSchema } from '@/platform/backend-client';
import { defaultLayoutPaddings } from '@/shared/screen-container/defaultLayoutPaddings';

import { ConnectorTypesForm } from './ConnectorTypesForm';
import { FilterButtons, type FilterWork } from './FilterButtons';
import {
  isSameChoice,
  toFilterChoice,
  toggleCurrent,
  togglePlug,
  toMapFilters,
  type FilterChoice,
} from './filterChoice';
import { FilterCheckbox } from './FilterCheckbox';
import { PowerFilterController } from './PowerFilterController';

interface MapFiltersProps {
  /** What the map is filtered by now. */
  filters: Filters;
  /** What may be filtered by. */
  configuration?: FiltersSchema;
  /** The backend didn't tell. */
  hasFailed: boolean;
  availableConnectors: readonly string[];
  busyWith?: FilterWork;
  onSubmit: (filters: Filters) => void;
  onFormReset: () => void;
}

export const MapFilters = ({
  filters,
  configuration,
  hasFailed,
  availableConnectors,
  busyWith,
  onSubmit,
  onFormReset,
}: MapFiltersProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useStyles();
  const { choice, isChanged, change } = useFilterChoice(filters);
  const enabled = configuration?.enabled_filters;
  const toggle = (current: ElectricityTypeEnum) => () => change(toggleCurrent(choice, current));
  return (
    <View style={styles.menu}>
      <ScrollView contentContainerStyle={styles.sections}>
        {enabled?.connector_type && availableConnectors.length > 0 && (
          <>
            <Heading>{t('filters:connector-type')}</Heading>
            <ConnectorTypesForm
              available={availableConnectors}
              chosen={choice.plugs}
              onToggle={(plug) => change(togglePlug(choice, plug))}
            />
          </>
        )}
        <Heading>{t('filters:more-options')}</Heading>
        {hasFailed && <Alert type="danger" title={t('common:generic-error.message')} />}
        {!configuration && !hasFailed && <Loader size="M" />}
        <ItemsGroup rowGap={theme.spacingItemsGroup}>
          {enabled?.current_type && (
            <>
              <FilterCheckbox
                title={t('filters:ac')}
                variant="ac"
                checked={choice.ac}
                onPress={toggle(ElectricityTypeEnum.Ac)}
              />
              <FilterCheckbox
                title={t('filters:dc')}
                variant="dc"
                checked={choice.dc}
                onPress={toggle(ElectricityTypeEnum.Dc)}
              />
            </>
          )}
          {enabled?.cable_only && (
            <FilterCheckbox
              title={t('filters:cable-only')}
              variant="cable"
              checked={choice.isCableOnly}
              onPress={() => change({ ...choice, isCableOnly: !choice.isCableOnly })}
            />
          )}
          {enabled?.free_only && (
            <FilterCheckbox
              title={t('filters:free-only')}
              variant="unoccupied"
              checked={choice.isFreeOnly}
              onPress={() => change({ ...choice, isFreeOnly: !choice.isFreeOnly })}
            />
          )}
        </ItemsGroup>
        {enabled?.power && (
          <View style={styles.power}>
            <Heading>{t('filters:min-power')}</Heading>
            <PowerFilterController
              value={choice.minPower}
              maxPower={configuration?.config_values?.max_power}
              onChange={(minPower) => change({ ...choice, minPower })}
            />
          </View>
        )}
      </ScrollView>
      <FilterButtons
        isChanged={isChanged}
        busyWith={busyWith}
        onApply={() => onSubmit(toMapFilters(choice))}
        onClear={onFormReset}
      />
    </View>
  );
};

/** What the driver sets before he applies it. Begins anew whenever other filters come into force. */
function useFilterChoice(filters: Filters) {
  const [draft, setDraft] = useState<{ basis: Filters; choice: FilterChoice }>();
  const inForce = toFilterChoice(filters);
  const choice = draft?.basis === filters ? draft.choice : inForce;
  return {
    choice,
    isChanged: !isSameChoice(choice, inForce),
    change: (next: FilterChoice) => setDraft({ basis: filters, choice: next }),
  };
}

const Heading = ({ children }: { children: string }) => {
  const styles = useStyles();
  return (
    <Typography bold accessibilityRole="header" style={styles.heading}>
      {children}
    </Typography>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    menu: { flex: 1 },
    sections: defaultLayoutPaddings(theme),
    heading: { marginBottom: theme.spacingXS },
    power: { marginTop: theme.spacingS },
  }),
);
