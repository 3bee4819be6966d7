/*
 * Heads the account screen with the user's picture, name, role and store. The user model gives the
 * picture and the name, the current store gives the role and the store's name, and a change in
 * either draws the header again. A new picture is uploaded by PhotoInput first; only its url then
 * goes to the user model.
 */
import { PhotoInput } from 'app/components/photos/PhotoInput';
import { currentStore } from 'app/features/home/currentStore';
import { user } from 'app/features/user/user';
import { Logo } from 'app/images/Logo';
import { dispatch, useModel } from 'app/state/model';
import type { UploadedPhoto } from 'framework/core/upload';
import { Image } from 'framework/ui-kit/Image';
import { createStyles, rem } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';

/**
 * The empty role has an entry of its own, so the lookup gives '' and no badge is drawn.
 */
const roleTexts = { shopower: '店长', admin: '管理', clerk: '店员', '': '' };

async function changeAvatar({ url }: UploadedPhoto) {
  // The message waits for the update; if that fails, the function ends here and no success is
  // reported.
  await dispatch(user.updateAvatar(url));
  Toast.message('修改成功', 1);
}

/** Who is signed in. A tap on the picture changes it. */
export function UserHeader() {
  const { baseInfo, detailInfo } = useModel(user);
  const { role, detail } = useModel(currentStore);
  // Until there is a user both are undefined: the logo takes the picture's place, and the name
  // rests on detailInfo alone.
  const { avatarUrl, realName } = baseInfo.user ?? {};
  const badge = roleTexts[role];
  // The role is tested first, so with an empty role the store's detail isn't touched and
  // storeBasicDto needn't exist.
  const storeName = role && detail.storeBasicDto.name;

  return (
    <View style={styles.header}>
      <PhotoInput ossPath="user_" label="更换头像" onUpload={changeAvatar} style={styles.avatar}>
        {avatarUrl ? (
          <Image
            source={{ uri: avatarUrl }}
            width={60}
            height={60}
            resizeMode="cover"
            style={styles.picture}
          />
        ) : (
          <View style={styles.picture}>
            <Logo size={rem(60)} />
          </View>
        )}
      </PhotoInput>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {detailInfo.name || realName}
          </Text>
          {!!badge && <Text style={styles.badge}>{badge}</Text>}
        </View>
        {!!storeName && (
          <Text style={styles.store} numberOfLines={1}>
            {storeName}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * The picture's radius of 30 is half its side of 60, which makes a circle, and the hidden overflow
 * cuts the logo to it. The badge does the same with 9 for a line of 18.
 */
const styles = createStyles({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingTop: 4,
    paddingBottom: 24,
    paddingHorizontal: 24,
  },
  avatar: { width: 73, height: 73, borderWidth: 0 },
  picture: { width: 60, height: 60, borderRadius: 30, overflow: 'hidden' },
  texts: { flexShrink: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 18, lineHeight: 24, fontWeight: '600', color: theme.white },
  badge: {
    flexShrink: 0,
    paddingHorizontal: 8,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    color: theme.white,
    backgroundColor: 'rgba(255, 255, 255, 0.22)',
  },
  store: { fontSize: 12, lineHeight: 18, color: theme.white },
});
