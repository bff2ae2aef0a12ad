import type { WebPageProps } from './webPage';

/** Without the rights of the app's own origin, which the page may share. */
export const WebPage = ({ url, label, onLoadEnd }: WebPageProps) => (
  <iframe
    src={url}
    title={label}
    sandbox="allow-scripts allow-popups"
    onLoad={onLoadEnd}
    style={{ flex: 1, width: '100%', border: 0 }}
  />
);
