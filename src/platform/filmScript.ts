/**
 * Keeps the page's video silent and in its place until it is started, and lets the app know when it plays. Old
 * phones run it too, and it ends in a value, as iOS wants.
 */
export const filmScript = `(function () {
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
