import RenderHTML, { type MixedStyleDeclaration } from '@native-html/render';
import { appWindow } from '@/platform/window';
import { textStyle } from '@/theme/textStyle';
import { getHtmlMessage } from '@/utils/texts';

/** The renderer drops every font that it is not told of. */
const FONTS = [
  'Roboto-Regular',
  'Roboto-Medium',
  'Roboto-Bold',
  'Inter-Regular',
  'Inter-Medium',
  'Inter-SemiBold',
];

interface HtmlTextProps {
  html: string;
  /** Room for pictures; by default the page's width without its margins. */
  width?: number;
  baseStyle?: MixedStyleDeclaration;
}

/** Formatted text from the server. It is drawn with the app's own texts: scripts and event attributes are lost. */
export const HtmlText = ({
  html,
  width = appWindow.width - 32,
  baseStyle = textStyle.lBlack,
}: HtmlTextProps) => (
  <RenderHTML
    source={{ html: getHtmlMessage(html) }}
    contentWidth={width}
    baseStyle={baseStyle}
    systemFonts={FONTS}
  />
);
