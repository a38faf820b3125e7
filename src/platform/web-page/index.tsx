import { useRef } from 'react';
import { WebView } from 'react-native-webview';

import { handOver } from './handOver';
import type { WebPageType } from './types';

export const WebPage: WebPageType = ({
  isPrivate = true,
  onAddress,
  onLoad,
  onFailure,
  ...props
}) => {
  const hasServerFailed = useRef(false);
  return (
    <WebView
      {...props}
      incognito={isPrivate}
      domStorageEnabled
      scalesPageToFit
      contentInsetAdjustmentBehavior="automatic"
      // Android's kit would tell any page where the driver is, without a question.
      geolocationEnabled={false}
      // The kit's own list would ask whether the bank's app is there, which phones don't tell.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => !handOver(url, onAddress)}
      onLoadStart={({ nativeEvent }) => onAddress?.(nativeEvent.url, nativeEvent.navigationType)}
      onHttpError={({ nativeEvent }) => {
        hasServerFailed.current = nativeEvent.statusCode >= 500;
      }}
      onLoad={({ nativeEvent }) => {
        // Its type says "other" here, whatever has led to the page.
        onAddress?.(nativeEvent.url);
        // What the server sent with its failure arrives like a page.
        (hasServerFailed.current ? onFailure : onLoad)?.();
        hasServerFailed.current = false;
      }}
      onError={(event) => {
        // The kit would show its own words for engineers.
        event.preventDefault();
        onFailure?.();
      }}
    />
  );
};
