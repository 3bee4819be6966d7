import { user } from 'app/features/user/user';
import type { VersionInfo } from 'app/features/user/userService';
import { dispatch } from 'app/state/model';
import { Modal } from 'framework/ui-kit/Modal';
import { getAppInfos } from 'host/appInfo';
import { useEffect, useState } from 'react';
import { Linking } from 'react-native';

const isNewer = ({ clientVersion = '' }: VersionInfo) =>
  Number.parseInt(getAppInfos().appVersion, 10) < Number.parseInt(clientVersion, 10);

/** Looks once for a newer version of the app, and offers it or insists on it. */
export function VersionPrompt() {
  const [newer, setNewer] = useState<VersionInfo>();
  useEffect(() => {
    dispatch(user.checkVersion()).then(
      (info) => info && isNewer(info) && setNewer(info),
      () => {},
    );
  }, []);
  const update = { text: '更新', onPress: () => newer?.downloadUrl && Linking.openURL(newer.downloadUrl) };
  const later = { text: '取消', onPress: () => setNewer(undefined) };

  return (
    <Modal
      visible={!!newer}
      title="检测到新版本，请更新"
      footer={newer?.forceUpdate ? [update] : [later, update]}
    />
  );
}
