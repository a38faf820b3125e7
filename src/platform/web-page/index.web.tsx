import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { pageOrigin } from '../page-origin';
import { handOver } from './handOver';
import type { WebPageType } from './types';

/** A frame without the app's own rights. The demo operator's pages tell it their addresses. */
export const WebPage: WebPageType = ({ source, title, style, onAddress, onLoad, onFailure }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const hasTold = useRef(false);
  const hear = useEffectEvent(({ source: sender, data }: MessageEvent) => {
    if (sender !== frame.current?.contentWindow || typeof data?.address !== 'string') return;
    if (handOver(data.address, onAddress)) return;
    hasTold.current = true;
    onAddress?.(data.address);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  // Frames say that they have loaded whatever came of it. Only a page of the demo operator's would have spoken.
  const settle = async () => {
    const isOwn = 'uri' in source && source.uri.startsWith(`${pageOrigin}/`);
    // What it says may arrive after it has loaded.
    for (let wait = 0; isOwn && !hasTold.current && wait < 10; wait++) {
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
    (isOwn && !hasTold.current ? onFailure : onLoad)?.();
    hasTold.current = false;
  };

  return (
    <iframe
      ref={frame}
      {...('uri' in source ? { src: source.uri } : { srcDoc: withBase(source) })}
      title={title}
      sandbox="allow-forms allow-scripts"
      onLoad={() => void settle()}
      style={{ ...paper, ...(StyleSheet.flatten(style) as object) }}
    />
  );
};

/** Without a base of its own, a text in a frame takes the app's: its links would lead into the app. */
const withBase = ({ html, baseUrl = 'about:srcdoc' }: { html: string; baseUrl?: string }) =>
  html.replace(
    /^\s*(<!doctype[^>]*>)?/i,
    (start) => `${start}<base href="${baseUrl.replaceAll('"', '%22')}">`,
  );

// A page that names no colours is written in black.
const paper = { borderWidth: 0, borderStyle: 'solid', backgroundColor: 'white' };
