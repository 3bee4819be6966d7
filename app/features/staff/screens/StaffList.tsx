/*
 * Lists the clerks that the staff model holds; a tapped row goes whole to StaffDetail as its
 * userInfo, and the link to StaffCreate shows only with the staff_create key.
 */
import { ListPage } from 'app/components/lists/ListPage';
import { HeaderText } from 'app/components/page/HeaderText';
import { hasStoreKey } from 'app/features/home/currentStore';
import { router } from 'app/router/router';
import { ClerkRow } from '../parts/ClerkRow';
import { staff } from '../staff';
import type { StoreClerk } from '../staffService';

/**
 * Exported beside the component, so that loading the screen's module brings both.
 */
export const { onEnter } = staff;

/**
 * This and renderClerk stand outside the component, so they stay the same functions from render to
 * render.
 */
const open = (userInfo: StoreClerk) => router.push('StaffDetail', { userInfo });
const renderClerk = (clerk: StoreClerk) => <ClerkRow clerk={clerk} onPress={open} />;

export default function StaffList() {
  return (
    <ListPage
      title="店员列表"
      list={staff}
      headerRight={
        hasStoreKey('staff_create') && (
          <HeaderText onPress={() => router.push('StaffCreate')}>新增店员</HeaderText>
        )
      }
      renderItem={renderClerk}
      gap={8}
      shape="pictures"
      emptyText="暂时没有店员"
    />
  );
}
