import { memo, type RefObject } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { themedStyles } from '@/design_system/theme';
import type { Identifier, ZoneSchema } from '@/platform/backend-client';

import { sortEvses } from './getEvseStatusScore';
import { useOpenEvse } from './useOpenEvse';
import { ZoneEvse, type EvseViews } from './ZoneEvse';
import { ZoneTitle } from './ZoneTitle';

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
              <ZoneEvse
                key={evse.id}
                evse={evse}
                isLoading={openingId === evse.id}
                disabled={openingId !== undefined}
                viewRecordRef={viewRecordRef}
                onOpen={openEvse}
              />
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
