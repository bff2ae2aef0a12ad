import { type Ref, useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';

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

/**
 * Keeps the page's video silent and in its place until it is started, and lets the app know when it plays. Old
 * phones run it too, and it ends in a value, as iOS wants.
 */
const pageScript = `(function () {
  var video = document.querySelector('video');
  if (!video) return;
  video.pause();
  video.removeAttribute('autoplay');
  video.setAttribute('playsinline', 'true');
  video.setAttribute('webkit-playsinline', 'true');
  video.muted = true;
  video.setAttribute('muted', 'true');
  ['play', 'pause'].forEach(function (event) {
    video.addEventListener(event, function () { window.ReactNativeWebView.postMessage(event); });
  });
  function obey(message) { if (message.data === 'pause') video.pause(); }
  document.addEventListener('message', obey);
  window.addEventListener('message', obey);
})();
true;`;

/** A page that shows one video. */
export const VideoPage = ({ ref, url, label, mayLoad, onMessage }: VideoPageProps) => {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ post: (message) => view.current?.postMessage(message) }), []);
  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      accessibilityLabel={label}
      injectedJavaScript={pageScript}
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
