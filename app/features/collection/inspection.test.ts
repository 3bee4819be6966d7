import { expect, test } from 'vitest';
import { answersOf, firstProblem, type Inspection, pack, shownSections, unpack } from './inspection';
import { sections } from './inspectionQuestions';
import { YES } from './questionKinds';

const photo = { name: 'a.jpg', url: '/a.jpg' };
const category = (id: string, name: string) => ({ id, name });

/** Answers what is asked for until nothing is missing, and yields what the user read on the way. */
function fillIn(inspection: Inspection) {
  const read: string[] = [];
  const texts: Record<string, string | undefined> = { ...inspection.texts };
  let filled = { ...inspection, texts };
  const answer = (text: string) => {
    for (const question of sections.flatMap(({ questions }) => questions)) {
      if (question.kind === 'yesNo' && question.more?.problem === text) texts[question.more.key] = '原因';
      if (question.problem !== text) continue;
      if (question.kind === 'yesNo') texts[question.key] = question.more?.when ?? YES;
      if (question.kind === 'typed') texts[question.key] = '7';
      if (question.kind === 'props') filled = { ...filled, props: [category('无', '无')] };
      if (question.kind === 'categories')
        filled = {
          ...filled,
          categories: [category('zhengkao', '蒸烤一体机'), category('xiaodugui', '消毒柜')],
        };
      if (question.kind === 'photos')
        filled = { ...filled, photos: { ...filled.photos, [question.key + (question.part ?? '')]: [photo] } };
    }
    if (text === '请输入消毒柜的出样数量') texts.xiaodugui = '0';
    if (text === '请输入蒸烤一体机的出样数量') texts.zhengkao = '2';
  };
  for (let problem = firstProblem(filled); problem && read.length < 50; problem = firstProblem(filled)) {
    read.push(problem.text);
    answer(problem.text);
  }
  return { read, filled };
}

test('an inspection asks for one thing after the other, and comes back as it was filled in', () => {
  const { read, filled } = fillIn(unpack({ checkDate: '2026-03-01', storeStatus: '正常经营' }));
  expect(read).toHaveLength(35);
  expect(read.slice(0, 3)).toEqual([
    '请选择 门店是否销售（展示）其它品牌',
    '请输入 其他品牌名称',
    '请选择 店内是否有过期物料',
  ]);
  expect(read.slice(16, 19)).toEqual([
    '请选择店内出样产品',
    '请输入消毒柜的出样数量',
    '请输入蒸烤一体机的出样数量',
  ]);
  expect(read.at(-1)).toBe('请上传经营其他品牌的照片');

  const texts = { ...filled.texts, left: '甲:乙;丙', right: '丁' };
  const stored = pack({ ...filled, texts });
  expect(stored).toMatchObject({
    displayItemCategoryAndNum: '蒸烤一体机:2台,消毒柜:0台',
    storeAdjoinBrand: '左:甲:乙;丙;右:丁',
    images1: JSON.stringify({ doorWay: [photo], facade: [photo] }),
    images4: JSON.stringify([photo]),
  });
  const again = unpack(answersOf(JSON.stringify(stored)));
  expect(again.texts).toMatchObject({ left: '甲:乙;丙', right: '丁', zhengkao: '2', xiaodugui: '' });
  expect(pack({ ...again, texts: { ...again.texts, xiaodugui: '0' } })).toEqual(stored);
});

test.each([
  ['businessCount', ['0', '7', '10'], ['05', '11', '3.0', '']],
  ['lastYearRetailAmount', ['100', '0.5', '10.01'], ['010', '1.', '.5', '1.234', '-1']],
  ['advCount', ['007'], ['', '一']],
])('%s takes only its own kind of number', (key, good, bad) => {
  const { filled } = fillIn(unpack({ storeStatus: '正常经营' }));
  const isRefused = (text: string) => !!firstProblem({ ...filled, texts: { ...filled.texts, [key]: text } });
  expect(good.filter(isRefused)).toEqual([]);
  expect(bad.filter((text) => !isRefused(text))).toEqual([]);
});

test('of a store that doesn’t trade nothing is asked and nothing more is shown; a broken record shows blanks', () => {
  expect(firstProblem(unpack({ storeStatus: '关店' }))).toBeUndefined();
  expect(pack(unpack({ storeStatus: '关店' }))).toMatchObject({
    hasOtherBrand: '',
    storeAdjoinBrand: '左:;右:',
    images2: '[]',
    images3: '{"doorWay":[],"inStore":[]}',
  });
  const rows = shownSections(answersOf('{"storeStatus":"关店","useDMS":"是"}')).flatMap(
    (shown) => shown.rows,
  );
  expect(rows).toEqual([{ label: '门店经营状态', value: '关店' }]);
  expect(shownSections(answersOf('<html>'))[0]?.rows[0]?.value).toBe('--');
  const broken = shownSections({ storeStatus: '正常经营', images1: '{', storeAdjoinBrand: '左:甲' });
  expect(broken[0]?.rows.at(-1)?.value).toBe('左:\n右:');
});
