import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Its parts and links begin at the base address, or lead nowhere without one. */
interface HtmlSource {
  html: string;
  baseUrl?: string;
}

interface WebPageProps {
  source: { uri: string } | HtmlSource;
  /** What screen readers call it. */
  title?: string;
  style?: StyleProp<ViewStyle>;
  /** False for what has nothing to hide: Android begins a private page by removing the cookies of all pages. */
  isPrivate?: boolean;
  /**
   * Each address that the page goes to. Some phones tell it when the way there begins, with how it
   * began ("click", "formsubmit" and so on), and once more when the page is there. What is no page of the web is
   * told once, and goes to the system unless it gives true: then it was meant for the app.
   */
  onAddress?: (address: string, navigationType?: string) => boolean;
  /** A page is there. */
  onLoad?: () => void;
  /** A page can't be loaded, or its server has failed. */
  onFailure?: () => void;
}

/**
 * A page of the web within a screen. A private one, as all are by themselves, keeps nothing: no cookies, no
 * storage. What is no page of the web, such as a telephone number or a bank's app, goes to the system.
 */
export type WebPageType = ComponentType<WebPageProps>;
