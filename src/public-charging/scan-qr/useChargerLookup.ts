import { useState } from 'react';

import { RegexMatchers } from '@/core/navigation/RegexMatchers';
import { endWish, useWish } from '@/core/navigation/useWish';
import { useSettings } from '@/core/settings/useSettings';
import { haptics } from '@/platform/haptics';

import type { LookupFailure } from './LookupFailureAlert';
import { useFindCharger } from './useFindCharger';
import { useOpenCharger, type ScanTarget } from './useOpenCharger';
import { useScanLock } from './useScanLock';

/** Leads from a code to its charge point. `failure` tells of the last code if it led nowhere. */
export function useChargerLookup(target: ScanTarget) {
  const { isQRCodeFallbackSearchEnabled } = useSettings().features?.qrScanner ?? {};
  const findCharger = useFindCharger();
  const openCharger = useOpenCharger(target);
  const { isLocked, take, release, releaseSoon } = useScanLock();
  const { awaited, wishFor } = useWish<string>();
  const [failure, setFailure] = useState<LookupFailure>();

  const lookUp = (code: string) => {
    setFailure(undefined);
    return wishFor(code, async (signal) => {
      const { charger, isUnknown } = await findCharger(code);
      if (signal.aborted) return;
      if (charger) {
        haptics.impact('medium');
        openCharger(charger.locationId, charger.evseId);
      } else {
        setFailure({ code, isUnknown });
        releaseSoon();
      }
    });
  };

  const isLoading = awaited !== undefined;
  return {
    isLoading,
    isDisabled: isLoading || isLocked,
    failure,
    lookUp,

    handleCodeScanned(text: string) {
      if (!text || !take()) return;
      const [, linkedCode] = RegexMatchers.PublicPrivateCharging.exec(text) ?? [];
      const code = isQRCodeFallbackSearchEnabled ? text : decode(linkedCode);
      if (code) void lookUp(code);
      else releaseSoon();
    },

    /** Nobody waits any longer for an answer, or reads that there was none. */
    forget() {
      if (isLoading) endWish();
      setFailure(undefined);
    },
    acceptCodes: release,
  };
}

/** Addresses write some characters as numbers, such as "%2A". */
function decode(code = '') {
  try {
    return decodeURIComponent(code);
  } catch {
    return code;
  }
}
