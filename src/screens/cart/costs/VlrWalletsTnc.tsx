/*
 * Loads the terms of store credit as HTML when it is mounted, and shows them below a title. Until
 * there is text, either the loader or a notice with a retry takes its place.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { asText } from '@/base/records';
import { Divider } from '@/components/texts/Divider';
import { HtmlText } from '@/components/texts/HtmlText';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { String } from '@/config/texts';
import { getVlrWalletsTncData } from '@/network/operations/content';
import { Color } from '@/theme/color';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';

/** What an order may use of the store credit, and why, inside the caller's sheet. */
export const VlrWalletsTnc = () => {
  const [html, setHtml] = useState('');
  const [hasFailed, setFailed] = useState(false);

  const load = async () => {
    // Clearing the failure first brings the loader back during a retry, as there is still no text.
    setFailed(false);
    const text = asText((await getVlrWalletsTncData()).data);
    setHtml(text);
    // An empty text counts as a failure, too; otherwise the loader would go on without end.
    setFailed(!text);
  };
  // The effect can call this without listing it as a dependency, so the terms are requested on
  // mount and not after each render.
  const loadOnce = useEffectEvent(() => void load());
  useEffect(() => loadOnce(), []);

  return (
    <View style={styles.whole}>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
        {String.vlrUsableBalanceTitle}
      </Text>
      <Divider />
      <View style={styles.text}>
        {html !== '' && <HtmlText html={html} />}
        {!html && (hasFailed ? <LoadFailed part="The terms" onRetry={load} /> : <LoaderCenter />)}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { ...topCorners(16), backgroundColor: Color.WHITE },
  title: { padding: 16 },
  text: { minHeight: 160, margin: 16 },
});
