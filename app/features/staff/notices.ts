/*
 * Checks the clerk that a notification carries before a staff page opens with it.
 */
import { missing, type Notices, recordIn } from 'app/router/noticeParams';
import type { StaffRoutes } from './routes';
import type { StoreClerk } from './staffService';

function clerkIn(value: unknown) {
  const clerk = recordIn<StoreClerk>(value);
  // An empty id or name counts as a missing clerk.
  return clerk?.id && clerk.name ? clerk : missing('店员');
}

export const staffNotices: Notices<StaffRoutes> = {
  StaffDetail: ({ userInfo }) => ({ userInfo: clerkIn(userInfo) }),
  StaffEdit: ({ staffInfo }) => ({ staffInfo: clerkIn(staffInfo) }),
};
