/*
 * Shows HTML from the list state in a web view, together with the cookies kept beside it. The
 * site's domain is the base URL, so relative links and images in that HTML resolve against it.
 * Each request to load is first put to the hand-offs, whose answer decides whether the web view
 * follows it.
 */
import { StyleSheet } from 'react-native';
import { useScreen } from '@/components/useScreen';
import { CustomWebView } from '@/components/web/CustomWebView';
import { Services } from '@/network/services';
import { useGiftList, useGiftListState } from '../giftListContext';

/** A page of the shop's site in the place of a list. */
export const MicrositePage = () => {
  const { navigation } = useScreen();
  const { handOffs } = useGiftList();
  const html = useGiftListState((state) => state.htmlDOM);
  const cookies = useGiftListState((state) => state.cookies);
  return (
    <CustomWebView
      source={{ html, baseUrl: Services.mSiteDomain }}
      cookies={cookies}
      isFromPLP
      navigation={navigation}
      onShouldStartLoadWithRequest={handOffs.followSiteLink}
      style={styles.page}
    />
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
