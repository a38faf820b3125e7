import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Says a message when it appears, where the system's screen reader knows no live regions. */
export const useAnnouncement = (text: string | undefined) =>
  useEffect(() => {
    if (!text || Platform.OS !== 'ios') return;
    // After what is being said: several messages can come at once.
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
