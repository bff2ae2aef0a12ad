import { applicationId } from 'expo-application';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import { filmScript } from './filmScript';

export interface VideoPageHandle {
  /** Tells the page something. */
  post: (message: string) => void;
}

export interface VideoPageProps {
  ref?: Ref<VideoPageHandle>;
  url: string;
  /** What a screen reader calls it. */
  label: string;
  /** Whether the page may go there. */
  mayLoad: (url: string) => boolean;
  /** Told "play" and "pause" as the video does so. */
  onMessage?: (message: string) => void;
  /** The video does not wait, silently, until it is started. */
  playsAtOnce?: boolean;
}

/** The large video site plays only for those who say who they are; an app does so by its id. */
const headers = { Referer: `https://${applicationId}` };

/** A page that shows one video. */
export const VideoPage = ({ ref, url, label, mayLoad, onMessage, playsAtOnce = false }: VideoPageProps) => {
  const view = useRef<WebView>(null);
  const [opening, setOpening] = useState(1);
  const openAgain = () => setOpening(opening + 1);
  useImperativeHandle(ref, () => ({ post: (message) => view.current?.postMessage(message) }), []);
  return (
    <WebView
      key={opening}
      ref={view}
      source={{ uri: url, headers }}
      accessibilityLabel={label}
      injectedJavaScript={playsAtOnce ? undefined : filmScript}
      cacheMode={playsAtOnce ? 'LOAD_CACHE_ELSE_NETWORK' : undefined}
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      onShouldStartLoadWithRequest={(request) => mayLoad(request.url)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      // The system has ended the page to free memory; it would stay white. One that crashes would do so again.
      onRenderProcessGone={({ nativeEvent }) => !nativeEvent.didCrash && openAgain()}
      onContentProcessDidTerminate={openAgain}
    />
  );
};
