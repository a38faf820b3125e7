import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { selectUserLanguage } from '@/core/settings/settingsSlice';
import { useSettings } from '@/core/settings/useSettings';
import { useAppSelector } from '@/core/store';
import { useToast } from '@/design_system/components';
import { DEFAULT_TOAST_DURATION } from '@/design_system/components/toast/ToastService';
import { devicePosition, type Position } from '@/platform/location';

import { useLatePosition } from './useLatePosition';

const MapTestID = { NO_LOCATION_PERMISSION_TOAST: 'no-location-permission' } as const;

/**
 * Finds out where the driver is, and gives what the map begins with. Where the phone can't tell, that
 * is the operator's region: nobody else may take it for the driver's position, and measure from there.
 */
export function useStartPosition(
  userPosition: Position | undefined,
  onUserPositionChange: (position: Position) => void,
) {
  const { t } = useTranslation();
  const { showWarningToast } = useToast();
  const { region } = useSettings();
  const language = useAppSelector(selectUserLanguage);
  const isToastShown = useRef(false);
  const [isLost, setIsLost] = useState(false);

  const takePosition = useEffectEvent(({ latitude, longitude }: Position) => {
    isToastShown.current = false;
    onUserPositionChange({ latitude, longitude });
  });
  const doWithout = useEffectEvent(() => {
    if (isToastShown.current) return;
    isToastShown.current = true;
    setIsLost(true);
    showWarningToast(t('message:error.no-location'), {
      visibilityTime: 4 * DEFAULT_TOAST_DURATION,
      props: { testID: MapTestID.NO_LOCATION_PERMISSION_TOAST },
    });
  });

  useEffect(() => {
    let isOver = false;
    devicePosition.read().then(
      (position) => isOver || takePosition(position),
      () => isOver || doWithout(),
    );
    return () => {
      isOver = true;
    };
  }, [region?.latitude, region?.longitude, language]);

  useLatePosition(isLost && !userPosition, onUserPositionChange);

  return userPosition ?? (isLost && region ? region : undefined);
}
