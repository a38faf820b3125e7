import { memo, type RefObject } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { EVSE } from '@/charging/evse-card';
import { themedStyles } from '@/design_system/theme';
import type { Identifier, ZoneSchema } from '@/platform/backend-client';

import { sortEvses } from './getEvseStatusScore';
import { useOpenEvse } from './useOpenEvse';
import { ZoneTitle } from './ZoneTitle';

/** The views of EVSE cards by the id of their EVSE as a number. */
export type EvseViews = Record<number, View | null>;

interface ZonesProps extends ViewProps {
  locationId: Identifier;
  zones: ZoneSchema[];
  viewRecordRef: RefObject<EvseViews>;
  zonesRef: RefObject<View | null>;
}

/** The charging points of a location, those first that concern the driver most. */
export const Zones = memo(function Zones({
  locationId,
  zones,
  viewRecordRef,
  zonesRef,
  ...rest
}: ZonesProps) {
  const styles = useStyles();
  const { openEvse, openingId, driver } = useOpenEvse(locationId);
  return (
    <View {...rest} ref={zonesRef}>
      {zones.map(({ title, description, evses }, index) => (
        <View key={index} style={index > 0 && styles.zone}>
          {(title || description) && <ZoneTitle title={title} description={description} />}
          <View style={styles.evses}>
            {sortEvses(evses ?? [], driver).map((evse) => (
              <View
                key={evse.id}
                ref={(view) => {
                  viewRecordRef.current[Number(evse.id)] = view;
                }}
              >
                <EVSE
                  showStatus
                  showPricing
                  evse={evse}
                  isLoading={openingId === evse.id}
                  disabled={openingId !== undefined}
                  onPress={() => void openEvse(evse)}
                />
              </View>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
});

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    zone: { marginTop: theme.spacingM },
    evses: { gap: theme.spacingS },
  }),
);
