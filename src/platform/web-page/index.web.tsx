import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { WebPageType } from './types';

/** A frame without the app's own rights. The demo operator's pages tell it their addresses. */
export const WebPage: WebPageType = ({ source, style, onAddress, onLoad }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const hear = useEffectEvent(({ source: sender, data }: MessageEvent) => {
    if (sender !== frame.current?.contentWindow || typeof data?.address !== 'string') return;
    onAddress?.(data.address);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  return (
    <iframe
      ref={frame}
      {...('uri' in source ? { src: source.uri } : { srcDoc: source.html })}
      sandbox="allow-forms allow-scripts"
      onLoad={onLoad}
      style={{ ...paper, ...(StyleSheet.flatten(style) as object) }}
    />
  );
};

// A page that names no colours is written in black.
const paper = { border: 0, backgroundColor: 'white' };
