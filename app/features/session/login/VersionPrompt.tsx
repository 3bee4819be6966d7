import { configCenter } from 'app/features/config/configCenter';
import { user } from 'app/features/user/user';
import type { VersionInfo } from 'app/features/user/userService';
import { dispatch, useModel } from 'app/state/model';
import { Modal } from 'framework/ui-kit/Modal';
import { getAppInfos } from 'host/appInfo';
import { Linking } from 'react-native';

const isNewer = ({ clientVersion = '' }: VersionInfo) =>
  Number.parseInt(getAppInfos().appVersion, 10) < Number.parseInt(clientVersion, 10);

/** Looks for a newer version of the app. */
export const lookForUpdate = () =>
  dispatch(user.checkVersion()).then(
    (info) => info && isNewer(info) && dispatch(configCenter.set({ newVersion: info })),
    () => {},
  );

/** Offers the newer version or insists on it, also when the user has signed in by the time it is known. */
export function VersionPrompt() {
  const newer = useModel(configCenter, ({ newVersion }) => newVersion);
  const update = { text: '更新', onPress: () => newer?.downloadUrl && Linking.openURL(newer.downloadUrl) };
  const later = { text: '取消', onPress: () => dispatch(configCenter.set({ newVersion: undefined })) };

  return (
    <Modal
      visible={!!newer}
      title="检测到新版本，请更新"
      footer={newer?.forceUpdate ? [update] : [later, update]}
    />
  );
}
