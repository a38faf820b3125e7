import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Says a message when it appears. Only an iPhone needs it for one in a live region. */
export const useAnnouncement = (text: string | undefined, isInLiveRegion = true) =>
  useEffect(() => {
    if (!text || Platform.OS === 'web' || (isInLiveRegion && Platform.OS !== 'ios')) return;
    // After what is being said: several messages can come at once.
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text, isInLiveRegion]);
