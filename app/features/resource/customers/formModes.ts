/** The rows of the form. `source`, `medium` and `otherMedium` come and go with the channel. */
export type FormRow =
  | 'store'
  | 'name'
  | 'mobile'
  | 'sex'
  | 'bornDate'
  | 'level'
  | 'needs'
  | 'budget'
  | 'channel'
  | 'source'
  | 'medium'
  | 'otherMedium'
  | 'remark'
  | 'community'
  | 'region'
  | 'address'
  | 'handoverDate'
  | 'checkInDate'
  | 'houseType'
  | 'kitchenArea'
  | 'decorationStyle'
  | 'decorationProgress'
  | 'photos';

interface FormCard {
  label: string;
  /**
   * `problemsOf` doesn't know the mode and asks for sex, level and channel in either, so these
   * rows need a place in both.
   */
  rows: readonly FormRow[];
}

interface FormMode {
  title: string;
  done: string;
  communityLabel: string;
  /**
   * Both modes hold the same rows, each of them once. Editing puts the remark before the origin
   * and moves needs, budget and store to the end of 房屋情况. A new kind of row has to be added to
   * each mode.
   */
  cards: readonly FormCard[];
}

/**
 * Shared by both modes, as are the two cards below, so a change shows in both. Its rows depend on
 * the channel: `source` goes with 1 to 4, `medium` with 7, and `otherMedium` with 7 once 其他 is
 * chosen.
 */
const origin: FormCard = { label: '客户来源', rows: ['channel', 'source', 'medium', 'otherMedium'] };
const situation: FormCard = { label: '客户情况', rows: ['remark'] };
const proof: FormCard = { label: '有效跟进', rows: ['photos'] };

/** How the form looks for a new customer, and for one who is known. */
export const formModes: Record<'create' | 'edit', FormMode> = {
  create: {
    title: '新增意向客户',
    done: '新建成功！',
    communityLabel: '小区名称',
    cards: [
      {
        label: '基本信息',
        rows: ['store', 'name', 'mobile', 'sex', 'bornDate', 'level', 'needs', 'budget'],
      },
      origin,
      situation,
      {
        label: '房屋情况',
        rows: [
          'community',
          'region',
          'address',
          'handoverDate',
          'checkInDate',
          'houseType',
          'kitchenArea',
          'decorationStyle',
          'decorationProgress',
        ],
      },
      proof,
    ],
  },
  edit: {
    title: '编辑意向客户',
    done: '修改成功！',
    communityLabel: '所在小区',
    cards: [
      { label: '基本信息', rows: ['name', 'mobile', 'sex', 'bornDate', 'level'] },
      situation,
      origin,
      {
        label: '房屋情况',
        rows: [
          'handoverDate',
          'checkInDate',
          'houseType',
          'community',
          'region',
          'address',
          'kitchenArea',
          'decorationStyle',
          'decorationProgress',
          'needs',
          'budget',
          'store',
        ],
      },
      proof,
    ],
  },
};
