/*
 * Lays out the contact page around one ContactModel, which is made for the screen and handed to
 * its sections and dialogs. The question form, the order look-up and the care details therefore
 * read and change the same state. The sections scroll together, while the two dialogs stand beside
 * the scrolled part, not within it.
 */
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { FormScroll } from '@/components/form/FormScroll';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { String } from '@/config/texts';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { useScreenModel } from '../../screenModel';
import { ContactModel } from './contactModel';
import { PopUpModal } from './PopUpModal';
import { QuickSearchDialog } from './QuickSearchDialog';
import { RaiseQueryBottomInfo } from './RaiseQueryBottomInfo';
import { RaiseQueryCustCareInfo } from './RaiseQueryCustCareInfo';
import { RaiseQueryTextInput } from './RaiseQueryTextInput';
import { RaiseQueryTrackOrder } from './RaiseQueryTrackOrder';

/** All ways to customer care, for guests too. */
export const RaiseQueryScreen = () => {
  const { navigation } = useScreen<'RaiseQueryScreen'>();
  const page = useScreenModel(() => new ContactModel(navigation));
  // Comes from the store of `page.care`, not from the page's own state, so the screen draws again
  // when the details arrive. Until then both sections that need `info` are left out, and the two
  // above can be used already.
  const info = useStore(page.care.store, (state) => state.info);
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={String.contact_us} onPressBack={page.back} />
      <FormScroll style={styles.content}>
        <RaiseQueryTextInput page={page} />
        <RaiseQueryTrackOrder page={page} />
        {info && (
          <>
            <RaiseQueryCustCareInfo page={page} info={info} />
            <RaiseQueryBottomInfo page={page} info={info} />
          </>
        )}
      </FormScroll>
      <QuickSearchDialog page={page} />
      <PopUpModal page={page} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.LIGHTEST_BLUE },
  content: { gap: 0, padding: 0, paddingBottom: 16 + appWindow.bottomBar },
});
