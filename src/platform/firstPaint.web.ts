/** Goes on when the page's own splash is on the screen: the app's code would hold it up. A hidden page paints nothing. */
export const afterFirstPaint = (goOn: () => void): void => {
  if (document.hidden) goOn();
  else requestAnimationFrame(() => setTimeout(goOn));
};
