import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface WebPageProps {
  source: { uri: string } | { html: string };
  style?: StyleProp<ViewStyle>;
  /**
   * Each address that the page goes to. Some phones tell it when the way there begins, with how it
   * began ("click", "formsubmit" and so on), and once more when the page is there.
   */
  onAddress?: (address: string, navigationType?: string) => void;
  /** A page is there. */
  onLoad?: () => void;
  /** A page can't be loaded. */
  onFailure?: () => void;
}

/** A page of the web within a screen. It keeps nothing: no cookies, no storage. */
export type WebPageType = ComponentType<WebPageProps>;
