/*
 * Lists the telephone numbers, the hours and the mail addresses of customer care. Each row takes
 * its contacts from the shop's information and hands the tapped one to the page, which calls or
 * writes. Whatever the shop leaves empty is not drawn, so the section may shrink to nothing but
 * its padding.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import type { CustomerCareInfo } from '../../account/customerCare';
import type { ContactModel } from './contactModel';

interface CareProps {
  page: ContactModel;
  info: CustomerCareInfo;
}

/**
 * One row: an icon and the contacts that are reached in the same way.
 */
interface ContactProps {
  icon: ComponentProps<typeof MaterialIcons>['name'];
  /** Numbers or addresses; those that the shop does not tell are "". */
  contacts: string[];
  caption?: string;
  /**
   * Gets the tapped text just as it is shown. The page's methods are passed without their page, so
   * they must not depend on being called on it.
   */
  onPress: (contact: string) => void;
}

/**
 * The slash depends on the place after filtering: of "" and "B" only "B" is left, at index 0, and
 * no slash stands before it. Each contact is its own key, so the contacts of one row have to
 * differ.
 */
const Contact = ({ icon, contacts, caption, onPress }: ContactProps) => {
  const told = contacts.filter(Boolean);
  // Leaves before the caption, so that no caption stands above an empty row.
  if (!told.length) return null;
  return (
    <View>
      {caption && <Text style={[textStyle.sRed, styles.caption]}>{caption}</Text>}
      <View style={styles.contact}>
        <MaterialIcons aria-hidden name={icon} size={20} color={Color.NEW_BLUE} />
        {told.map((contact, index) => (
          <View key={contact} style={row}>
            {index > 0 && <Text style={[textStyle.mGrey5, styles.between]}>/</Text>}
            <Pressable role="link" onPress={() => onPress(contact)} style={styles.link}>
              <Text style={textStyle.mPrimaryBlackMedium}>{contact}</Text>
            </Pressable>
          </View>
        ))}
      </View>
    </View>
  );
};

/** How customer care is called and written to. */
export const RaiseQueryCustCareInfo = ({ page, info }: CareProps) => (
  <View style={styles.section}>
    <Contact
      icon="phone"
      contacts={[info.support_contact_one, info.support_contact_two]}
      onPress={page.callNumber}
    />
    {info.operation_time !== '' && (
      <Text style={[textStyle.mGrey5, styles.times]}>{`Timings: ${info.operation_time}`}</Text>
    )}
    <Contact icon="mail-outline" contacts={[info.support_email]} onPress={page.composeMail} />
    <Contact
      icon="contact-mail"
      caption="For Media Enquiries"
      contacts={[info.support_email_pr]}
      onPress={page.composeMail}
    />
    <Contact
      icon="contact-mail"
      caption="For Corporate Bulk Orders"
      contacts={[info.support_email_sale]}
      onPress={page.composeMail}
    />
  </View>
);

/**
 * The hours are moved in by 28, the icon's 20 and the gap of 8, and so begin beneath the first
 * number. A row that is too narrow wraps its contacts.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, paddingBottom: 16 },
  contact: { ...row, flexWrap: 'wrap', columnGap: 8 },
  between: { marginRight: 8 },
  link: { justifyContent: 'center', minHeight: 44 },
  caption: { marginTop: 8 },
  times: { marginLeft: 28, marginBottom: 4, lineHeight: 20 },
});
