import type { Rule } from 'framework/ui-kit/Form';

export const YES = '是';
export const NO = '否';

interface Named {
  /** Under which the answer is stored. */
  key: string;
  /** In the form. */
  label: string;
  /** On the record's page. */
  shown: string;
  /** On the card in the list; without it the card leaves the answer out. */
  card?: string;
  /** What the user reads while the answer is missing or wrong. */
  problem: string;
}

export interface YesNo extends Named {
  kind: 'yesNo';
  /** One of the answers takes a few words more. */
  more?: Omit<Named, 'card'> & { when: typeof YES | typeof NO };
}

/** What is typed has to be there, and like this. */
export const rulesOf = ({ pattern, problem }: Typed): Rule[] => [
  { required: true, validator: (text) => pattern.test(text), message: problem },
];

export interface Typed extends Named {
  kind: 'typed';
  pattern: RegExp;
  unit: string;
  type?: 'count' | 'money';
  maxLength: number;
}

export interface Photos extends Named {
  kind: 'photos';
  /** Several questions may share a key; each has its part of the stored record then. */
  part?: string;
  most: number;
  /** Only after this answer. */
  after?: string;
}

export type Question = YesNo | Typed | Photos | (Named & { kind: 'neighbours' | 'categories' | 'props' });

export interface Section {
  title: string;
  /** On the record's page; without it the questions stand in the section before. */
  shown?: string;
  questions: readonly Question[];
}

export const yesNo = (
  key: string,
  [label, shown, card]: [label: string, shown: string, card?: string],
  problem: string,
  more?: YesNo['more'],
): YesNo => ({ kind: 'yesNo', key, label, shown, card, problem, more });

export const because = (
  key: string,
  when: typeof YES | typeof NO,
  [label, shown]: [label: string, shown: string],
  problem: string,
): YesNo['more'] => ({ key, when, label, shown, problem });

export const staff = (key: string, who: string): Typed => ({
  kind: 'typed',
  key,
  label: `${who}配置数量(最高为 10 人)`,
  shown: `${who}配置`,
  problem: `${who}配置：请输入0~10的正整数`,
  pattern: /^(\d|10)$/,
  unit: '人',
  type: 'count',
  maxLength: 200,
});

export const amount = (key: string, label: string, shown: string, subject = label): Typed => ({
  kind: 'typed',
  key,
  label,
  shown,
  problem: `${subject}: 请输入格式正确的金额(如: 100, 200, 10.01)`,
  pattern: /^(0|[1-9]\d*)(\.\d{1,2})?$/,
  unit: ' 万元',
  type: 'money',
  maxLength: 11,
});

export const photos = (
  key: string,
  part: string | undefined,
  [label, shown]: [label: string, shown: string],
  problem: string,
  most = 1,
  after?: string,
): Photos => ({ kind: 'photos', key, part, label, shown, problem, most, after });
