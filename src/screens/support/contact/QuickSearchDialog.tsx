/*
 * Lets the shopper pick the type of a question in a sheet. The list comes from the store of
 * `page.types`, while a tap goes to the page, which decides what the choice leads to. Once a
 * parent type is set in that store, the same sheet shows the types beneath it and a way back.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { PageSheet } from '@/components/sheets/PageSheet';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import type { ContactModel } from './contactModel';

/**
 * Names the sheet and its heading, and also the group of choices as long as no parent is set.
 */
const TITLE = 'General Query';

/**
 * Separate from the sheet, so that the store is followed only where the list is drawn.
 */
const Types = ({ page }: { page: ContactModel }) => {
  const { types } = page;
  const { general, special, parent, isLoading } = useStore(types.store);
  // With a parent, only the special types that carry its id are offered; without one, the general
  // types are.
  const offered = parent ? special.filter((type) => type.parent === parent.id) : general;
  // An empty list shows the loader while loading and the offer to retry otherwise, so no empty
  // group is drawn.
  if (!offered.length)
    return (
      <View style={styles.waiting}>
        {isLoading ? <LoaderCenter /> : <LoadFailed part="The list" onRetry={types.load} />}
      </View>
    );
  // No row is ever marked as chosen, since a tap acts at once and leaves no choice standing.
  return (
    <>
      {parent && (
        <Pressable role="button" aria-label="All queries" onPress={types.showGeneral} style={styles.parent}>
          <MaterialIcons aria-hidden name="chevron-left" size={22} color={Color.GREY_9} />
          <Text style={textStyle.mPrimaryBlackMedium}>{parent.value}</Text>
        </Pressable>
      )}
      <View role="radiogroup" aria-label={parent?.value ?? TITLE}>
        {offered.map((type) => (
          <ChoiceRow
            key={type.id}
            text={type.value}
            isChosen={false}
            onPress={() => page.handleSelectedText(type)}
          />
        ))}
      </View>
    </>
  );
};

/** What the question is about; some types lead to others. */
export const QuickSearchDialog = ({ page }: { page: ContactModel }) => (
  <PageSheet sheets={page.sheets} name="types" label={TITLE}>
    {() => (
      <View style={styles.box}>
        <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
          {TITLE}
        </Text>
        <Types page={page} />
      </View>
    )}
  </PageSheet>
);

/**
 * The minimum height keeps the sheet from shrinking to the loader's 200 while the list is awaited.
 */
const styles = StyleSheet.create({
  box: { ...topCorners(16), minHeight: 320, paddingVertical: 16, backgroundColor: Color.WHITE },
  title: { paddingHorizontal: 16, paddingBottom: 8 },
  parent: { ...row, gap: 8, minHeight: 44, paddingHorizontal: 16 },
  waiting: { height: 200, justifyContent: 'center' },
});
