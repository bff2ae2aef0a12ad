import RenderHTML from '@native-html/render';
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

/** A face of its own: without it a phone smears the letters of the plain one. */
const BOLD = { fontFamily: 'Inter-SemiBold', fontWeight: 'normal' } as const;
const BOLD_TAGS = Object.fromEntries(
  ['b', 'strong', 'th', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6'].map((tag) => [tag, BOLD]),
);

/** Pictures keep clear of the margins of a sheet. */
const PICTURE_WIDTH = appWindow.width - 32;

/** Bullets and numbers keep clear of their text. */
const LISTS = { ul: { markerBoxStyle: { paddingRight: 8 } }, ol: { markerBoxStyle: { paddingRight: 8 } } };

/** Formatted text from the server, drawn with the app's own texts: scripts and event attributes are lost. */
const HtmlRenderer = ({ html }: { html: string }) => (
  <RenderHTML
    source={{ html: getHtmlMessage(html) }}
    contentWidth={PICTURE_WIDTH}
    baseStyle={textStyle.lBlack}
    systemFonts={FONTS}
    tagsStyles={BOLD_TAGS}
    renderersProps={LISTS}
  />
);

export default HtmlRenderer;
