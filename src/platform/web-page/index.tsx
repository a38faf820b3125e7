import { WebView } from 'react-native-webview';

import type { WebPageType } from './types';

export const WebPage: WebPageType = ({ onAddress, onLoad, onFailure, ...props }) => (
  <WebView
    {...props}
    incognito
    domStorageEnabled
    scalesPageToFit
    originWhitelist={['*']}
    onLoadStart={({ nativeEvent }) => onAddress?.(nativeEvent.url, nativeEvent.navigationType)}
    onLoad={({ nativeEvent }) => {
      // Its type says "other" here, whatever has led to the page.
      onAddress?.(nativeEvent.url);
      onLoad?.();
    }}
    onError={(event) => {
      // The kit would show its own words for engineers.
      event.preventDefault();
      onFailure?.();
    }}
  />
);
