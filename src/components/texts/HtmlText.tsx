import { Text } from 'react-native';
import { textStyle } from '@/theme/textStyle';
import { lateComponent } from '../lateComponent';

interface HtmlTextProps {
  html: string;
}

const WithoutFormat = ({ html }: HtmlTextProps) => (
  <Text style={textStyle.lBlack}>{html.replace(/<[^>]*>/g, ' ')}</Text>
);

/**
 * Formatted text from the server. Its renderer weighs as much as the rest of a screen, and few screens show such a text
 * at once.
 */
export const HtmlText = lateComponent<HtmlTextProps>(() =>
  import('./HtmlRenderer').then(
    (renderer) => renderer.default,
    () => WithoutFormat,
  ),
);
