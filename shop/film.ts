/**
 * A player with a film of a gift: it turns from one view to the next. It says when it plays and stops when it is told
 * to, as the players of the shop do.
 */
export const filmPage = (picture: string): string => {
  // Four views of 3 s fill the 12 s cycle, so another view needs a longer cycle and new
  // percentages. The delays are -0.5, 2.5, 5.5 and 8.5 s: the first view starts past its fade-in
  // of 0.48 s and is visible while still paused, and each next one fades in as the one before
  // fades out.
  const views = ['', '-view2', '-view3', '-view4'].map(
    (view, index) =>
      `<img src="/pictures/${picture}${view}" alt="" style="animation-delay: ${index * 3 - 0.5}s">`,
  );
  // The class on the body is the only state, and a paused film resumes where it stopped. Asking
  // for the state it already has ends early, so only real changes are reported. Opened outside a
  // frame, parent is the page itself, and that check stops its own 'pause' from going round again.
  return `<!doctype html><html lang="en"><head><meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1"><title>Film</title>
    <style>
      body { margin: 0; height: 100vh; overflow: hidden; background: #191a0b; cursor: pointer }
      img { position: absolute; inset: 0; width: 100%; height: 100%; object-fit: cover; opacity: 0;
        animation: show 12s infinite paused }
      img:first-child { opacity: 1 }
      .plays img { animation-play-state: running }
      @keyframes show { 0% { opacity: 0; transform: scale(1) } 4%, 25% { opacity: 1 } 30%, 100% { opacity: 0; transform: scale(1.25) } }
      button { position: absolute; inset: 0; margin: auto; width: 64px; height: 64px; border: 0; border-radius: 50%;
        font-size: 26px; color: #fff; background: #0008 }
      .plays button { opacity: 0 }
    </style></head>
    <body>${views.join('')}<button aria-label="Play">&#9654;&#xFE0E;</button><script>
      const app = window.ReactNativeWebView ?? { postMessage: (word) => parent.postMessage(word, '*') };
      const play = (isPlaying) => {
        if (document.body.classList.contains('plays') === isPlaying) return;
        document.body.classList.toggle('plays', isPlaying);
        document.querySelector('button').ariaLabel = isPlaying ? 'Pause' : 'Play';
        app.postMessage(isPlaying ? 'play' : 'pause');
      };
      document.body.onclick = () => play(!document.body.classList.contains('plays'));
      addEventListener('message', ({ data }) => data === 'pause' && play(false));
    </script></body></html>`;
};
