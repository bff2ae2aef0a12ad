import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { VideoPageProps } from './videoPage';

/** A page of the app's own origin must not get the rights of that origin; players of other sites need theirs. */
const rightsOf = (url: string): string =>
  new URL(url, location.href).origin === location.origin
    ? 'allow-scripts'
    : 'allow-scripts allow-same-origin allow-presentation';

/** A browser lets no script into pages of other sites: the page itself has to say when it plays, and to listen. */
export const VideoPage = ({ ref, url, label, onMessage }: VideoPageProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(
    ref,
    () => ({ post: (message) => frame.current?.contentWindow?.postMessage(message, '*') }),
    [],
  );

  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
  });
  useEffect(() => {
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, []);

  return (
    <iframe
      ref={frame}
      src={url}
      title={label}
      sandbox={rightsOf(url)}
      allow="autoplay; fullscreen"
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
};
