import type { VideoProps } from './video';

const FILLING = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const;

/** A browser needs no player beside its own. */
export const Video = ({ uri, onEnd }: VideoProps) => (
  <video
    // Nobody hears of a failure that comes before the video is on the page.
    ref={(video) => {
      if (video?.error) onEnd();
    }}
    src={uri}
    autoPlay
    muted
    playsInline
    onEnded={onEnd}
    onError={onEnd}
    style={FILLING}
  />
);
