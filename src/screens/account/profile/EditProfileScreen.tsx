/*
 * Decides what the page for editing a profile shows: a loader, a failure with a retry, or the form
 * once the account has come. The model is made in the inner component, so none exists before the
 * members' wrapper renders its content.
 */
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { Color } from '@/theme/color';
import { useModelState, useScreenModel } from '../../screenModel';
import { MembersOnly } from '../MembersOnly';
import { EditProfile } from './EditProfile';
import { EditProfileModel } from './editProfileModel';

const TITLE = 'Edit Profile';

const Profile = () => {
  const { navigation } = useScreen<'EditProfile'>();
  const profile = useScreenModel(() => new EditProfileModel(navigation));
  // The form waits for the account, so nobody edits and saves a profile that never came.
  const isLoaded = useModelState(profile, ({ account }) => account !== undefined);
  const hasFailed = useModelState(profile, (state) => state.hasFailed);
  // Used only while there is no account: a failure after one has come does not take the form away.
  const instead = hasFailed ? <LoadFailed onRetry={profile.load} /> : <LoaderCenter />;
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={TITLE} onPressBack={profile.back} />
      {isLoaded ? <EditProfile profile={profile} /> : instead}
    </View>
  );
};

export const EditProfileScreen = () => (
  <MembersOnly title={TITLE} invitation="Log in to see your details and to change them.">
    <Profile />
  </MembersOnly>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Color.WHITE } });
