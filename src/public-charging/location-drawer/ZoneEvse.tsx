import { memo, useCallback, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { EVSE } from '@/charging/evse-card/EVSE';
import type { EVSESchema } from '@/platform/backend-client';

/** The views of the EVSE cards that are drawn, by the id of their EVSE as a number. */
export type EvseViews = Record<number, View | null>;

interface ZoneEvseProps {
  evse: EVSESchema;
  /** Its turn hasn't come: only its room is kept. */
  isWaiting: boolean;
  isLoading: boolean;
  disabled: boolean;
  viewRecordRef: RefObject<EvseViews>;
  onOpen: (evse: EVSESchema) => void;
}

/** A charging point in the list of its zone, where the drawer finds it again. */
export const ZoneEvse = memo(function ZoneEvse({
  evse,
  isWaiting,
  isLoading,
  disabled,
  viewRecordRef,
  onOpen,
}: ZoneEvseProps) {
  const open = useCallback(() => onOpen(evse), [evse, onOpen]);
  return (
    <View
      ref={(view) => {
        viewRecordRef.current[Number(evse.id)] = isWaiting ? null : view;
      }}
      style={isWaiting && styles.waiting}
    >
      {!isWaiting && (
        <EVSE showStatus showPricing {...{ evse, isLoading, disabled }} onPress={open} />
      )}
    </View>
  );
});

// As high as most cards are.
const styles = StyleSheet.create({ waiting: { height: 184 } });
