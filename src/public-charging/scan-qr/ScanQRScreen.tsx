/*
 * Leads codes from the camera, the keyboard and links into one lookup, which opens the next screen
 * or leaves a failure for the alert. The settings and the state of the camera decide between the
 * picture, the typing view and the view without access. Focus opens the scan lock; blur resets the
 * text, the mode, the failure and a pending lookup.
 */
import { HeaderHeightContext } from '@react-navigation/elements';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useScreenTitle } from '@/core/navigation/useScreenTitle';
import { ScreenName } from '@/core/ScreenName';
import { useSettings } from '@/core/settings/useSettings';
import { useTheme } from '@/design_system/theme';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { toPlainDigits } from '@/shared/numbers/toPlainDigits';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

import { LookupFailureAlert } from './LookupFailureAlert';
import { ManualInputView } from './ManualInputView';
import { NoAccessView } from './NoAccessView';
import { useCamera } from './useCamera';
import { useChargerLookup } from './useChargerLookup';
import type { ScanTarget } from './useOpenCharger';
import { WithCameraView } from './WithCameraView';

/** Finds a charge point by the code that is scanned, typed, or came with a link. */
export const ScanQRScreen = ({ route }: AppScreenProps<'ScanQR'>) => {
  const { qrCode, onSuccessNavToScreen } = route.params ?? {};
  const isScannerDisabled = !!useSettings().features?.qrScanner?.isQRScannerDisabled;
  // With the scanner disabled the camera isn't wanted: no permission is asked for, and `isUsable`
  // is false at once, not undefined.
  const { isUsable, handleCameraFailure } = useCamera(!isScannerDisabled);
  const { isLoading, isDisabled, failure, lookUp, handleCodeScanned, forget, acceptCodes } =
    useChargerLookup(onSuccessNavToScreen);
  const [isManual, setIsManual] = useState(false);
  const [manualInput, setManualInput] = useState('');
  // The code also fills the field, so that the driver can correct it there if it leads nowhere.
  useLinkedCode(qrCode, (code) => {
    setManualInput(code);
    void lookUp(code);
  });
  // Compared with false on purpose: undefined means that the phone hasn't answered yet, and that
  // isn't typing.
  const isTyping = isManual || isUsable === false;
  const marginTop = useTopRoom(isTyping);
  useScanTitle(isTyping, onSuccessNavToScreen);

  // Serves the blur as well as the way back to the camera. An aborted lookup returns before it
  // frees the scan lock, so the lock has to be freed here.
  const startAnew = () => {
    setManualInput('');
    setIsManual(false);
    forget();
    acceptCodes();
  };
  const form = {
    isLoading,
    isDisabled,
    manualInput,
    setManualInput,
    onEnter: () => void lookUp(toPlainDigits(manualInput.trim())),
  };
  const renderView = () => {
    // The disabled scanner has to come first. `isUsable` is false then too, and the driver would
    // be sent to the phone's settings, which can't help.
    if (isScannerDisabled || (isUsable && isManual)) {
      return (
        <ManualInputView {...form} goToCameraView={startAnew} hideBackButton={isScannerDisabled} />
      );
    }
    if (isUsable === false) return <NoAccessView {...form} />;
    if (!isUsable) return null;
    return (
      <WithCameraView
        {...{ isLoading, isDisabled, handleCodeScanned, handleCameraFailure }}
        switchToManualInput={() => setIsManual(true)}
      />
    );
  };
  return (
    <ScreenContainerView
      dismissibleKeyboard
      onFocus={acceptCodes}
      onBlur={startAnew}
      style={{ marginTop }}
    >
      {failure && <LookupFailureAlert {...failure} isFloating={!isTyping} />}
      {renderView()}
    </ScreenContainerView>
  );
};

/** As a tab the screen has no header between itself and the phone's edge. */
function useTopRoom(isTyping: boolean) {
  const { theme } = useTheme();
  const { top } = useSafeAreaInsets();
  // A header already keeps the content off the edge. Without one, an inset of 47 and a spacing of
  // 16 give 63 while typing and 47 for the camera view, which brings its own padding.
  if (use(HeaderHeightContext)) return 0;
  return isTyping ? top + theme.spacingM : top;
}

function useLinkedCode(qrCode: string | undefined, open: (code: string) => void) {
  const { setParams } = useAppNavigation();
  // `open` is a new function on each render. As an effect event it is up to date when called, yet
  // doesn't make the effect run again.
  const openOnce = useEffectEvent((code: string) => {
    open(code);
    // The next link may hold the same code.
    setParams({ qrCode: undefined });
  });
  useEffect(() => {
    // Clearing the parameter runs the effect once more, and this check ends it there.
    if (qrCode) openOnce(qrCode);
  }, [qrCode]);
}

/** Names the screen, or its tab, by what the driver does there. */
function useScanTitle(isTyping: boolean, target: ScanTarget) {
  const { t } = useTranslation();
  const scanTitle =
    target === ScreenName.ReadRfIdTag ? t('rfids:titles.scan') : t('rfids:tab-label');
  useScreenTitle(isTyping ? t('enterCode:title') : scanTitle);
}
