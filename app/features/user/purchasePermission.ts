import { dispatch, withEffects } from 'app/state/model';
import { newest } from 'app/state/newest';
import { user } from './user';
import { getPurchaseKeys } from './userService';

/** The signed-in user with what they may do in purchasing. */
export const purchaser = withEffects(user, {
  getPurchasePermission: newest(getPurchaseKeys, (keys) => dispatch(user.setPurchasePermission(keys))),
});
