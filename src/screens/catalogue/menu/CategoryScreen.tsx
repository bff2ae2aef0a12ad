/*
 * Shows the category menu under two tabs, or a loader while there is no menu to show. The
 * categories and their loading flag come from the store, while the chosen tab, the open cards and
 * the failure flag belong to the CategoryModel. A tap on a tab changes the model's index, which
 * picks a groupId, and filterListData cuts the categories down to that group for MenuList.
 */
import { useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { String } from '@/config/texts';
import { useAppSelector } from '@/store/store';
import { categoryStyle } from '@/theme/categoryStyle';
import { Color } from '@/theme/color';
import { centred } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { LatestTapMark } from '../../LatestTapMark';
import { useModelState, useScreenModel } from '../../screenModel';
import { CategoryModel } from './categoryModel';
import { MenuList } from './MenuList';
import { filterListData } from './menuEntries';

/**
 * The order matters: the model's selectedFilterTypeIndex is a position in this array. The groupId
 * is what filterListData selects by, while the title is only shown.
 */
const TABS = [
  { title: 'Gift Type', groupId: 'shop by category' },
  { title: 'Occasions', groupId: 'shop by occasions' },
];

/** The loader goes on: the menu is asked for again whenever that might help. */
const Waiting = ({ menu }: { menu: CategoryModel }) => {
  // Goes back to false as soon as load starts, so the message and the button vanish on a retry and
  // return if the menu is still missing afterwards.
  const hasFailed = useModelState(menu, (state) => state.hasFailed);
  return (
    <View style={styles.waiting}>
      <View>
        <LoaderCenter />
      </View>
      {hasFailed && (
        <>
          <Text role="alert" style={[textStyle.mGrey5, styles.late]}>
            {`The menu has not arrived yet.\n${String.Please_check_your_network}`}
          </Text>
          <ButtonVLR look="second" title={String.Try_Again} onPress={menu.load} style={styles.retry} />
        </>
      )}
    </View>
  );
};

/** The category menu: the tab "All Gifts", and a page of its own. */
export const CategoryScreen = () => {
  const { navigation } = useScreen<'CategoryScreen'>();
  // The same component serves two routes. Under its own route name it is a page with a back arrow;
  // under another name it is a tab and shows none.
  const isTab = useRoute().name !== 'CategoryScreen';
  const menu = useScreenModel(() => new CategoryModel(navigation));
  const selected = useModelState(menu, (state) => state.selectedFilterTypeIndex);
  // An empty list counts as loading, so a failed request leads to Waiting with its retry button
  // and not to an empty MenuList.
  const isLoading = useAppSelector(({ category }) => category.loading || !category.categoryList.length);
  const categories = useAppSelector(({ category }) => category.categoryList);
  // An index outside TABS gives an empty groupId instead of an error.
  const { groupId = '' } = TABS[selected] ?? {};
  // The key makes MenuList start afresh on a change of tab, with no scroll position or measured
  // cards left from the other one. The open cards live in the model and outlast the change.
  return (
    <View style={styles.page}>
      <Header leftIcon={isTab ? '' : 'back'} headerTitle="All Gifts" onPressBack={menu.back} />
      <View role="tablist" style={styles.tabs}>
        {TABS.map(({ title }, index) => (
          <Pressable
            key={title}
            role="tab"
            aria-selected={index === selected}
            onPress={() => menu.selectTab(index)}
            style={[categoryStyle.togleButon, styles.tab, index === selected && styles.selected]}
          >
            <Text style={index === selected ? textStyle.mPrimaryBlackBold : textStyle.mGrey5}>{title}</Text>
          </Pressable>
        ))}
      </View>
      {isLoading ? (
        <Waiting menu={menu} />
      ) : (
        <MenuList key={groupId} menu={menu} entries={filterListData(categories, groupId)} />
      )}
      <LatestTapMark tap={menu.latestTap} />
    </View>
  );
};

/**
 * Each tab keeps a border of 3 that is transparent until selected, so the selection changes a
 * colour and moves nothing.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  tabs: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: Color.GREY_2 },
  tab: { ...centred, flex: 1, minHeight: 48, borderBottomWidth: 3, borderBottomColor: Color.TRANSPARENT },
  selected: { borderBottomColor: Color.VLR_GREEN_NEW },
  waiting: { ...centred, flex: 1, gap: 16, padding: 24 },
  late: { textAlign: 'center' },
  retry: { minWidth: 160 },
});
