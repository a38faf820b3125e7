import { memo, useCallback, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { EVSE } from '@/charging/evse-card/EVSE';
import { Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import type { EVSESchema } from '@/platform/backend-client';

import type { EvseViews } from './useRooms';

interface ZoneEvseProps {
  evse: EVSESchema;
  /** Nobody sees the card: only its room is kept, which is so high. */
  room?: number;
  isLoading: boolean;
  disabled: boolean;
  viewsRef: RefObject<EvseViews>;
  onFocus: (evse: EVSESchema) => void;
  onOpen: (evse: EVSESchema) => void;
}

/** A charging point in the list of its zone, where the drawer finds it again. */
export const ZoneEvse = memo(function ZoneEvse({
  evse,
  room,
  isLoading,
  disabled,
  viewsRef,
  onFocus,
  onOpen,
}: ZoneEvseProps) {
  const styles = useStyles();
  const open = useCallback(() => onOpen(evse), [evse, onOpen]);
  const isDrawn = room === undefined;
  return (
    <View
      ref={(view) => {
        viewsRef.current[Number(evse.id)] = view;
      }}
      onFocus={() => onFocus(evse)}
      style={!isDrawn && [styles.room, { height: room }]}
    >
      {isDrawn ? (
        <EVSE showStatus showPricing {...{ evse, isLoading, disabled }} onPress={open} />
      ) : (
        // Who flies past sees how far he is, and a browser's search finds it.
        <Typography type="bodySmall">{`ID: ${evse.identifier}`}</Typography>
      )}
    </View>
  );
});

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    room: {
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: theme.roundnessBorderRadius,
      backgroundColor: theme.color1,
    },
  }),
);
