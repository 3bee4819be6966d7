import { defineList } from 'app/components/lists/defineList';
import { currentStoreId, hasStoreKey } from 'app/features/home/currentStore';
import { currentUserId } from 'app/features/user/user';
import type { StoreRole } from 'app/features/user/userService';
import { withEffects } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { allRows, Refusal } from 'framework/core/request';
import {
  type ClerkQuery,
  deleteClerk,
  freezeClerk,
  getClerks,
  getStaffByMobile,
  type StoreClerk,
  saveClerk,
} from './staffService';

const getAll = (query: ClerkQuery) => allRows((page) => getClerks({ ...query, ...page }));

/** Those who can work in a store now, in any role or in those of the `types`. */
const getActiveStaff = (query: Pick<ClerkQuery, 'storeId' | 'types'>) => getAll({ ...query, status: 1 });

const roles: readonly { type: number; role: StoreRole }[] = [
  { type: 30, role: 'shopower' },
  { type: 20, role: 'admin' },
  { type: 10, role: 'clerk' },
];

/** A clerk, and the store that it is about: the same person may work in several. */
type StaffId = Pick<StoreClerk, 'id'> & Pick<ClerkQuery, 'storeId'>;

/** The clerks of the store that was entered, and what their owner does about them. */
export const staff = withEffects(
  defineList<StoreClerk, ClerkQuery>({
    namespace: 'staff',
    pageSize: 100,
    keyOf: ({ id }) => id,
    fetch: getClerks,
    refusal: () => !hasStoreKey('staff_list') && '您没有查看店员的权限',
    always: () => ({ storeId: currentStoreId() }),
  }),
  {
    /** The clerks of a store; the list stays as it is. */
    getStaffList: (storeId: ClerkQuery['storeId']) => getAll({ storeId }),
    getActiveStaff,
    /** What the user is in a store. Entering it would tell, too, but make it the current one. */
    async getOwnRole(storeId: number | string): Promise<StoreRole> {
      const found = await Promise.all(
        roles.map(async ({ type, role }) => {
          const clerks = await getActiveStaff({ storeId, types: [type] });
          return clerks.some(({ userId }) => isSameId(userId, currentUserId())) && role;
        }),
      );
      return found.find(Boolean) || '';
    },
    /** As the store knows the clerk: others may have frozen the same person. */
    async getStaffById({ id, storeId }: StaffId) {
      const clerk = (await getAll({ storeId })).find((one) => isSameId(one.id, id));
      if (!clerk) throw new Refusal('店员不存在');
      return clerk;
    },
    getStaffByMobile,
    editStaff: saveClerk,
    /** `status`: whether the clerk is active now, and is frozen then. */
    freezeStaff: ({ id, storeId, status }: StaffId & Pick<StoreClerk, 'status'>) =>
      freezeClerk(id, storeId, !!status),
    delStaff: ({ id, storeId }: StaffId) => deleteClerk(id, storeId),
  },
);
