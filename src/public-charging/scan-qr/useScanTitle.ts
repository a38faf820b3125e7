/*
 * Chooses a title and hands it to the navigator. Typing goes before the target of the scan.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { ScreenName } from '@/core/ScreenName';
import { useAppNavigation } from '@/shared';

import type { ScanTarget } from './useOpenCharger';

/** Names the screen, or its tab, by what the driver does there. */
export function useScanTitle(isTyping: boolean, target: ScanTarget) {
  const { t } = useTranslation();
  const { setOptions } = useAppNavigation();
  const scanTitle =
    target === ScreenName.ReadRfIdTag ? t('rfids:titles:scan') : t('rfids:tab-label');
  const title = isTyping ? t('enterCode:title') : scanTitle;
  // Navigation options mustn't change during a render, hence the effect. It compares the title's
  // text, so an equal title sets nothing anew.
  useEffect(() => setOptions({ title }), [setOptions, title]);
}
