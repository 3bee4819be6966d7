/*
 * Checks that an inspection survives the way from the form to the stored answers and back, and
 * that records which are closed or damaged still show. `pack` turns the form into answers,
 * `answersOf` reads them from JSON text, and `unpack` makes a form of them again. The rules for
 * typed numbers are tested on the real questions, found by their key.
 */
import { expect, test } from 'vitest';
import { answersOf, pack, shownSections, unpack } from './inspection';
import { sections } from './inspectionQuestions';
import { rulesOf } from './questionKinds';

const photo = { name: 'a.jpg', url: '/a.jpg' };

test('an inspection comes back as it was filled in', () => {
  const filled = {
    ...unpack({ checkDate: '2026-03-01', storeStatus: '正常经营' }),
    categories: [
      { id: 'zhengkao', name: '蒸烤一体机' },
      { id: 'xiaodugui', name: '消毒柜' },
    ],
    photos: { images1doorWay: [photo], images1facade: [photo], images4: [photo] },
  };
  // The left neighbour contains a colon and a semicolon, the signs that also join the stored text,
  // so cutting at each of them would damage it.
  const texts = { ...filled.texts, left: '甲:乙;丙', right: '丁', zhengkao: '2', xiaodugui: '0' };
  const stored = pack({ ...filled, texts });
  expect(stored).toMatchObject({
    displayItemCategoryAndNum: '蒸烤一体机:2台,消毒柜:0台',
    storeAdjoinBrand: '左:甲:乙;丙;右:丁',
    images1: JSON.stringify({ doorWay: [photo], facade: [photo] }),
    images4: JSON.stringify([photo]),
  });
  // A count of 0 comes back blank. With 0 typed in again, packing gives the same answers as the
  // first time.
  const again = unpack(answersOf(JSON.stringify(stored)));
  expect(again.texts).toMatchObject({ left: '甲:乙;丙', right: '丁', zhengkao: '2', xiaodugui: '' });
  expect(pack({ ...again, texts: { ...again.texts, xiaodugui: '0' } })).toEqual(stored);
});

test('display aids that the form doesn’t know stay', () => {
  // Must come out unchanged, or editing a record would lose display aids.
  const props = '油烟机吸力演示台,旧款演示箱';
  expect(pack(unpack({ storeStatus: '正常经营', props })).props).toBe(props);
});

// Each row has a key, the texts it takes and those it refuses. A leading zero is refused in
// `businessCount` but fine in `advCount`.
test.each([
  ['businessCount', ['0', '7', '10'], ['05', '11', '3.0', '']],
  ['lastYearRetailAmount', ['100', '0.5', '10.01'], ['010', '1.', '.5', '1.234', '-1']],
  ['advCount', ['007'], ['', '一']],
])('%s takes only its own kind of number', (key, good, bad) => {
  const question = sections.flatMap(({ questions }) => questions).find((one) => one.key === key);
  const [rule] = question?.kind === 'typed' ? rulesOf(question) : [];
  // The accepted texts come first and `filter` keeps the order, so equality means that all of them
  // pass and none of the others does. A question that isn't found leaves no rule and an empty
  // result, which fails the test.
  expect([...good, ...bad].filter((text) => rule?.validator?.(text))).toEqual(good);
});

test('of a store that doesn’t trade nothing more is shown; a broken record shows blanks', () => {
  expect(pack(unpack({ storeStatus: '关店' }))).toMatchObject({
    hasOtherBrand: '',
    storeAdjoinBrand: '左:;右:',
    images2: '[]',
    images3: '{"doorWay":[],"inStore":[]}',
  });
  // `useDMS` has an answer in the record, yet a closed store shows its status alone.
  const rows = shownSections(answersOf('{"storeStatus":"关店","useDMS":"是"}')).flatMap(
    (shown) => shown.rows,
  );
  expect(rows).toEqual([{ label: '门店经营状态', value: '关店' }]);
  expect(shownSections(answersOf('<html>'))[0]?.rows[0]?.value).toBe('--');
  // `images1` is broken JSON and the neighbours lack their right half; both sides then show blank,
  // even the left one that has a name.
  const broken = shownSections({ storeStatus: '正常经营', images1: '{', storeAdjoinBrand: '左:甲' });
  expect(broken[0]?.rows.at(-1)?.value).toBe('左:\n右:');
});
