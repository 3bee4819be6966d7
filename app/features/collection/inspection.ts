/*
 * Translates between the stored texts of an inspection and the state that its form edits, and
 * derives from those texts what the record page and the list cards show. `unpack` spreads a stored
 * record into texts, tags and photo lists, and `pack` folds them back into one text per question,
 * so a change to the stored format has to be made in both. `shownSections` and `cardFacts` read
 * the stored texts directly, without `unpack`. `isAsked` is the shared test for which questions
 * count, and works on stored answers and on the form's `texts` alike.
 */
import type { Tag } from 'app/components/pickers/TagSheet';
import type { RecordRow } from 'app/components/record/RecordSection';
import { photosIn, unpacked } from 'framework/core/unpacked';
import type { UploadedPhoto } from 'framework/core/upload';
import { categories, displayProps, sections, TRADING } from './inspectionQuestions';
import { type Photos, type Question, YES } from './questionKinds';

/** An inspection as it is stored: a text for each question. */
export type Answers = Readonly<Record<string, string | undefined>>;

/** An inspection as a form fills it in. */
export interface Inspection {
  /** Choices and typed texts by their keys, the numbers on show by the ids of their categories. */
  texts: Answers;
  categories: readonly Tag[];
  props: readonly Tag[];
  /** By `slotOf`. */
  photos: Readonly<Record<string, readonly UploadedPhoto[]>>;
}

export const answersOf = (extraJson: string | undefined): Answers => unpacked(extraJson, {});

const isTrading = ({ storeStatus }: Answers) => storeStatus === TRADING;

/**
 * Questions may share a key and differ by part: `images1` with `doorWay` gives `images1doorWay`,
 * while `images2` without a part stays as it is. By key alone the two lists of `images1` would
 * overwrite each other in the form.
 */
export const slotOf = ({ key, part = '' }: Photos) => key + part;

/**
 * With a part, the stored text is an object of lists by part; without one it is the list itself.
 * `pack` writes the same two shapes.
 */
const photosOf = (answers: Answers, { key, part }: Photos): readonly UploadedPhoto[] =>
  part ? (unpacked<Record<string, UploadedPhoto[]>>(answers[key], {})[part] ?? []) : photosIn(answers[key]);

const neighboursIn = (text = '') => {
  // `左:A;右:B` gives A and B. The first group is greedy, so the split falls at the last `;右:`, and
  // line breaks are allowed in both names. A text of another form gives two empty names.
  const [, left = '', right = ''] = /^左:([\s\S]*);右:([\s\S]*)$/.exec(text) ?? [];
  return { left, right };
};

/** The aids to choose from: ours, and those that a record names besides. */
export const propsFor = ({ props }: Answers): readonly Tag[] => {
  // Splitting an empty text yields one empty name, which the filter drops. For `无,海报` the first is
  // a fixed aid already, so just 海报 is added, with its name as its id.
  const others = (props || '')
    .split(',')
    .filter((name) => name && !displayProps.some((one) => one.name === name));
  return [...displayProps, ...others.map((name) => ({ id: name, name }))];
};

/** Whether the question is asked after the answers so far. A store that doesn't trade is asked nothing. */
export const isAsked = (question: Question, answers: Answers) =>
  isTrading(answers) && (question.kind !== 'photos' || !question.after || answers[question.after] === YES);

const questions = sections.flatMap((section) => section.questions);
const photoQuestions = questions.filter((question) => question.kind === 'photos');

export function unpack(answers: Answers): Inspection {
  // `烟机:3台` becomes the category named 烟机 with the count `3`. An item whose name isn't among
  // `categories` is dropped, and so is the empty item that an empty text yields.
  const shown = (answers.displayItemCategoryAndNum || '').split(',').flatMap((item) => {
    const [name, count = ''] = item.split(':');
    const category = categories.find((one) => one.name === name);
    return category ? [{ category, count: count.split('台')[0] ?? '' }] : [];
  });
  // The chosen aids come back in the order of `propsFor`, fixed ones first, not in the order in
  // which they were stored.
  const names = (answers.props || '').split(',');
  return {
    texts: {
      ...answers,
      ...neighboursIn(answers.storeAdjoinBrand),
      // None on show is no number yet.
      ...Object.fromEntries(shown.map(({ category, count }) => [category.id, count === '0' ? '' : count])),
    },
    categories: shown.map(({ category }) => category),
    props: propsFor(answers).filter(({ name }) => names.includes(name)),
    photos: Object.fromEntries(
      photoQuestions.map((question) => [slotOf(question), photosOf(answers, question)]),
    ),
  };
}

/** Marks that part the stored text have no place in a number. */
const countOf = (text = '') => text.replaceAll(/[,:]/g, '');

export function pack(inspection: Inspection): Answers {
  const { texts, photos } = inspection;
  // Starts from these two texts instead of a copy of `texts`, so that helper keys of the form,
  // such as `left`, `right` and the category ids, don't end up in the stored record.
  const answers: Record<string, string | undefined> = {
    checkDate: texts.checkDate,
    storeStatus: texts.storeStatus,
  };
  // Gathers the parts that share a key. For `images1` the first pass stores `doorWay` alone, the
  // second stores `doorWay` and `facade` together, and the later text replaces the earlier.
  const groups: Record<string, object> = {};
  for (const question of questions) {
    const { key } = question;
    if (question.kind === 'yesNo') {
      answers[key] = texts[key] ?? '';
      // The explanation is kept whatever the choice is now; `rowsOf` decides by `when` whether it
      // is shown.
      if (question.more) answers[question.more.key] = texts[question.more.key];
    } else if (question.kind === 'typed') answers[key] = texts[key];
    else if (question.kind === 'neighbours') answers[key] = `左:${texts.left ?? ''};右:${texts.right ?? ''}`;
    else if (question.kind === 'categories')
      answers[key] = inspection.categories.map(({ id, name }) => `${name}:${countOf(texts[id])}台`).join(',');
    else if (question.kind === 'photos') {
      const list = photos[slotOf(question)] ?? [];
      groups[key] = question.part ? { ...groups[key], [question.part]: list } : list;
      answers[key] = JSON.stringify(groups[key]);
    } else answers[key] = inspection.props.map(({ name }) => name).join(',');
  }
  return answers;
}

/** A stored answer in words. */
function words(question: Question, answers: Answers) {
  const text = answers[question.key];
  // Comes before the test for an empty text, because neighbours show both sides even when neither
  // is filled in.
  if (question.kind === 'neighbours') {
    const { left, right } = neighboursIn(text);
    return `左:${left}\n右:${right}`;
  }
  if (!text) return '--';
  if (question.kind === 'typed') return text + question.unit;
  // Lists are stored with commas and read one entry to a line: `烟机:3台,灶具:2台` takes two lines.
  return question.kind === 'yesNo' ? text : text.replaceAll(',', '\n');
}

const rowsOf = (question: Question, answers: Answers): RecordRow[] => {
  const row = { label: question.shown, value: words(question, answers) };
  // A question without `more` and without an answer compares undefined with undefined, which is
  // true; the last operand then still yields nothing to add.
  const more = question.kind === 'yesNo' && answers[question.key] === question.more?.when && question.more;
  return more ? [row, { label: more.shown, value: answers[more.key] || '--' }] : [row];
};

interface ShownSection {
  title: string;
  rows: RecordRow[];
  photos: { caption: string; list: readonly UploadedPhoto[] }[];
}

/** What the page of a record shows: of a store that doesn't trade only that. */
export function shownSections(answers: Answers): ShownSection[] {
  // The block with the store's state comes first in any case, so there is a last block for an
  // untitled section to join.
  const shown: ShownSection[] = [
    {
      title: '门店管理',
      rows: [{ label: '门店经营状态', value: answers.storeStatus || '--' }],
      photos: [],
    },
  ];
  for (const { shown: title, questions: all } of sections) {
    const asked = all.filter((question) => isAsked(question, answers));
    if (!asked.length) continue;
    // A section without a `shown` title adds its rows to the block before it; the first one thus
    // continues 门店管理.
    if (title) shown.push({ title, rows: [], photos: [] });
    const { rows, photos } = shown.at(-1)!;
    for (const question of asked)
      if (question.kind === 'photos')
        photos.push({ caption: question.shown, list: photosOf(answers, question) });
      else rows.push(...rowsOf(question, answers));
  }
  return shown;
}

const wide = ['displayItemCategoryAndNum', 'props'];

/** What the card in the list shows. */
export const cardFacts = (answers: Answers) => [
  { label: '检查日期：', value: answers.checkDate || '--' },
  { label: '门店经营情况：', value: answers.storeStatus },
  ...(isTrading(answers) ? questions : []).flatMap(({ key, card }) =>
    card ? [{ label: card, value: answers[key], wide: wide.includes(key) }] : [],
  ),
];
