import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { Color } from '@/theme/color';
import { useModelState, useScreenModel } from '../../screenModel';
import { EditProfile } from './EditProfile';
import { EditProfileModel } from './editProfileModel';

export const EditProfileScreen = () => {
  const { navigation } = useScreen<'EditProfile'>();
  const profile = useScreenModel(() => new EditProfileModel(navigation));
  const isLoaded = useModelState(profile, ({ account }) => account !== undefined);
  const hasFailed = useModelState(profile, (state) => state.hasFailed);
  const instead = hasFailed ? <LoadFailed onRetry={profile.load} /> : <LoaderCenter />;
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle="Edit Profile" onPressBack={profile.back} />
      {isLoaded ? <EditProfile profile={profile} /> : instead}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Color.WHITE } });
