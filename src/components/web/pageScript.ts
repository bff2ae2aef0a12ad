import type { LooseRecord } from '@/base/records';
import { Services } from '@/network/services';

/** A text as a script writes it, also a script inside HTML: nothing in it can end the text and run. */
const literal = (text: string): string =>
  JSON.stringify(text).replace(
    /[<\u2028\u2029]/g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

/**
 * What the app adds to each page of the site: who the shopper is, for the page's own tracking, and a way to ask for
 * the camera. Old phones run it too, and it ends in a value, as iOS wants.
 */
export const pageScript = (cookies: LooseRecord): string => `(function () {
  document.body.setAttribute('cookiesApp', ${literal(JSON.stringify(cookies))});

  var tracking = document.createElement('script');
  tracking.src = ${literal(Services.getCDPDomain())};
  tracking.async = false;
  tracking.onload = function () {
    window.cdp.widget();
    window.cdp.click();
  };
  var first = document.querySelector('script');
  (first ? first.parentNode : document.head).insertBefore(tracking, first);

  ['camera', 'storage'].forEach(function (permission) {
    if (!document.querySelector('div[data-permission-' + permission + ']')) return;
    setTimeout(function () { window.ReactNativeWebView.postMessage(permission); }, 2000);
  });

  // To the app a place in the same page would be a link like any other.
  document.addEventListener('click', function (event) {
    var link = event.target.closest('a[href^="#"]');
    if (!link) return;
    event.preventDefault();
    var place = document.getElementById(decodeURIComponent(link.hash.slice(1)));
    if (place) place.scrollIntoView();
  });
})();
true;`;

/** Tells the app how high the page is, and once more when its fonts have come. */
export const heightScript = `(function () {
  var tell = function () { window.ReactNativeWebView.postMessage('height ' + document.body.scrollHeight); };
  tell();
  if (document.fonts) document.fonts.ready.then(tell);
})();
`;

/** The height that such a message tells; nothing for any other message. */
export const readHeight = (message: string): number | undefined => {
  const [, height] = /^height (\d+)$/.exec(message) ?? [];
  return height === undefined ? undefined : Number(height);
};
