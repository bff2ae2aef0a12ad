import { lazy, Suspense } from 'react';
import { Text } from 'react-native';
import { textStyle } from '@/theme/textStyle';

interface HtmlTextProps {
  html: string;
}

const WithoutFormat = ({ html }: HtmlTextProps) => (
  <Text style={textStyle.lBlack}>{html.replace(/<[^>]*>/g, ' ')}</Text>
);

/** The renderer weighs as much as the rest of a screen, and few screens show such a text at once. */
const HtmlRenderer = lazy(() => import('./HtmlRenderer').catch(() => ({ default: WithoutFormat })));

/** Formatted text from the server. */
export const HtmlText = ({ html }: HtmlTextProps) => (
  <Suspense fallback={null}>
    <HtmlRenderer html={html} />
  </Suspense>
);
