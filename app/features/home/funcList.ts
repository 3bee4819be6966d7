import { workplace } from 'app/components/page/workplace';
import { user } from 'app/features/user/user';
import { defineModel, dispatch, withEffects } from 'app/state/model';
import { inTurn, newest } from 'app/state/newest';
import { changeCompany, getFuncList } from './funcListService';

const base = defineModel(
  'funcList',
  { list: [] as readonly string[] },
  {
    setList: (_state, list: readonly string[]) => ({ list }),
  },
);

const change = inTurn(async (id: number | string) => {
  await changeCompany(id);
  await dispatch(user.getBaseInfo());
});

/** The businesses that the user works in. */
export const funcList = withEffects(base, {
  getFuncList: newest(
    async () => (await getFuncList()) ?? [],
    (list) => dispatch(base.setList(list)),
  ),
  /** Done when the backend acts for the company, and the user's own record says so. */
  async changeCompany(id: number | string) {
    dispatch(workplace.setActsFor());
    await change(id);
    dispatch(workplace.setActsFor(id));
  },
});
