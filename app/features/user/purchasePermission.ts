import { dispatch, withEffects } from 'app/state/model';
import { user } from './user';
import { getPurchaseKeys } from './userService';

/** The signed-in user with what they may do in purchasing. */
export const purchaser = withEffects(user, {
  async getPurchasePermission() {
    const keys = await getPurchaseKeys();
    dispatch(user.setPurchasePermission(keys));
    return keys;
  },
});
