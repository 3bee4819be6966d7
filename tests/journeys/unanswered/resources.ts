/*
 * Builds the saves of a new channel resource, one `Write` for each of four kinds. A table gives
 * each kind its texts and says whether a grade and a photo are needed, and a single mapping turns
 * these entries into page steps, a path and a reading of the state. A new kind needs an entry in
 * the table and, if it lacks 合作模式, another text to correct.
 */
import type { ResourceKind } from 'app/features/resource/resourceTypes';
import { addPhoto, button, expect } from '../app';
import type { Write } from './write';

interface Kind {
  /**
   * Key under which the backend's state keeps resources of this kind.
   */
  code: ResourceKind;
  /**
   * Part of the path that creates the resource.
   */
  word: string;
  /**
   * From the exact label of a field to its text. They are typed in this order, which also decides
   * what the third one is in `fill`.
   */
  texts: Record<string, string>;
  /** It is graded. */
  hasLevel?: boolean;
  hasPhoto?: boolean;
}

const terms = { 合作模式: '联合活动', 带单返利: '返点5%' };
const contact = { 姓名: '许伟民', 职务: '店长', 电话: '13711110001' };

/**
 * Each key is the name of the button that chooses the kind.
 */
const kinds: Record<string, Kind> = {
  '家装/设计公司': {
    code: 2,
    word: 'designCompany',
    texts: {
      公司名称: '松风设计',
      公司全称: '松风设计有限公司',
      公司地址: '文三路1号',
      '公司规模(公司年度订单量)': '60',
      ...terms,
      ...contact,
    },
    hasLevel: true,
    hasPhoto: true,
  },
  异业: {
    code: 3,
    word: 'diffIndustry',
    texts: {
      名称: '松风地板',
      经营品牌: '松风',
      门店地址: '文三路1号',
      '店面客单值（单位:元）': '8000',
      '年度平均带单量（单位:单）': '6',
      ...terms,
      ...contact,
    },
    hasLevel: true,
    hasPhoto: true,
  },
  三工: {
    code: 4,
    word: 'threeWork',
    texts: {
      姓名: '司马清',
      '手机号/微信号': '13655550001',
      工种: '木工',
      '年度平均带单量（单位:单）': '6',
      ...terms,
    },
  },
  老客户: {
    code: 1,
    word: 'oldCustomer',
    texts: {
      客户姓名: '司马清',
      '手机号/微信号': '13655550001',
      '订单金额（单位：元）': '8000',
      详细地址: '文三路1号',
    },
    hasLevel: true,
  },
};

/** The last text is corrected: it is what no two resources need to differ in. */
export const resources = Object.entries(kinds).map(
  ([name, { code, word, texts, hasLevel, hasPhoto }]): Write => {
    // An old customer has no 合作模式, so the address is corrected there. The label must be a key of
    // `texts`, as `filled` is read from it.
    const corrected = word === 'oldCustomer' ? '详细地址' : '合作模式';
    return {
      kind: `a resource (${word})`,
      phone: '13800000002',
      start: (page) => button(page, '增加渠道资源').click(),
      async fill(page, round) {
        await button(page, name).click();
        for (const [place, [label, text]] of Object.entries(texts).entries()) {
          await page.getByRole('textbox', { name: label, exact: true }).fill(text);
          // After the first round 关闭 is pressed once, right after the third text: 公司地址 for a
          // design company, 工种 for 三工. Reordering `texts` moves this moment.
          if (round && place === 2) await button(page, '关闭').click();
        }
        if (hasLevel) await page.getByRole('radio', { name: 'A类' }).click();
        if (!hasPhoto) return;
        await addPhoto(page, '上传照片');
        await expect(button(page, '删除')).toBeVisible();
      },
      correct: (page) => page.getByRole('textbox', { name: corrected, exact: true }).fill('学院路9号'),
      save: '保存',
      call: { method: 'POST', path: `/api/parvenza/mobile/smartStore/${word}/create` },
      done: '新建成功！',
      // Keeps only resources with a name typed in here: 松风 for the two kinds of company, 司马清 for
      // the other two.
      held: ({ resourceBook }) =>
        resourceBook.resources[code]
          .map((resource) => JSON.stringify(resource))
          .filter((resource) => /松风|司马清/.test(resource)),
      filled: texts[corrected] ?? '',
      corrected: '学院路9号',
    };
  },
);
