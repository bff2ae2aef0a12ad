import { type Ref, useImperativeHandle, useRef } from 'react';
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
  onMessage: (message: string) => void;
}

/** A page that shows one video. */
export const VideoPage = ({ ref, url, label, mayLoad, onMessage }: VideoPageProps) => {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ post: (message) => view.current?.postMessage(message) }), []);
  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      accessibilityLabel={label}
      injectedJavaScript={filmScript}
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      onShouldStartLoadWithRequest={(request) => mayLoad(request.url)}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
    />
  );
};
