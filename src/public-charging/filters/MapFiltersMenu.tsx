import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useGetFiltersQuery } from '@/backend/locations/LocationEndpoints';
import { selectMapFilters } from '@/backend/map';
import { useSettings } from '@/core/settings/useSettings';
import { useAppSelector } from '@/core/store';
import { useToast } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { SafeAreaView } from '@/platform/safe-area';
import { useOpenMenu } from '@/shared/focus';

import type { FilterWork } from './FilterButtons';
import { MapFilters } from './MapFilters';
import { useMapFilters } from './useMapFilters';

interface MapFiltersMenuProps {
  navigation: { closeDrawer: () => void };
}

/** What the map may be narrowed down to, beside the map. */
export const MapFiltersMenu = ({ navigation }: MapFiltersMenuProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { showErrorToast } = useToast();
  const filters = useAppSelector(selectMapFilters);
  const { availableConnectors } = useSettings();
  const isOpen = useDrawerStatus() === 'open';
  const openMenu = useOpenMenu(isOpen, navigation.closeDrawer);
  const [isDrawn, setIsDrawn] = useState(isOpen);
  // The map comes first: its start doesn't pay for what lies beside it.
  if (isOpen && !isDrawn) setIsDrawn(true);
  const { configuration, isError } = useFilterConfiguration(isOpen);
  const { updateFilters, resetFilters } = useMapFilters();
  const [busyWith, setBusyWith] = useState<FilterWork>();

  async function run(work: FilterWork, change: Promise<void>) {
    setBusyWith(work);
    try {
      await change;
      if (work === 'apply') navigation.closeDrawer();
    } catch {
      showErrorToast(t('filters:error'));
    }
    setBusyWith(undefined);
  }

  return (
    <SafeAreaView style={styles.menu}>
      {isDrawn && (
        <View
          {...openMenu}
          {...{ inert: !isOpen }}
          aria-hidden={!isOpen}
          style={[styles.menu, styles.plain]}
        >
          <MapFilters
            {...{ filters, configuration, busyWith }}
            hasFailed={isError}
            availableConnectors={availableConnectors ?? []}
            onSubmit={(wanted) => void run('apply', updateFilters(wanted))}
            onFormReset={() => void run('clear', resetFilters())}
          />
        </View>
      )}
    </SafeAreaView>
  );
};

/** Asked for again with each opening for as long as the backend hasn't told. */
function useFilterConfiguration(isOpen: boolean) {
  const { data, isError, refetch } = useGetFiltersQuery();
  const askAgain = useEffectEvent(() => {
    if (isError) void refetch();
  });
  useEffect(() => {
    if (isOpen) askAgain();
  }, [isOpen]);
  return { configuration: data, isError };
}

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    menu: { flex: 1, backgroundColor: theme.colorBase },
    // Browsers would draw a ring around the whole menu.
    plain: { outlineStyle: 'solid', outlineWidth: 0 },
  }),
);
