/*
 * Turns a short table of drafts into full contract records for the dealer accounts. Years are
 * stored relative to the current one, so the same table yields next year's, running and past
 * contracts whenever it is built. Each draft's yearly tasks are spread over twelve months, and its
 * company and product groups are looked up by id.
 */
import type { ContractRecord } from 'app/features/contract/contractService';
import dayjs from 'dayjs';
import { sum } from 'framework/core/decimal';
import { now } from '../clock';
import { productTeams } from './dealerGoods';
import { companies } from './people';

/**
 * A record together with the account it belongs to, so that contracts can be picked by company.
 */
export interface Contract extends ContractRecord {
  companyId: number;
}

/** How a year's task lies on its months, January first, in percent. */
const seasons = [9, 5, 8, 8, 10, 9, 7, 7, 9, 9, 11, 8];

/**
 * A yearsAgo of -1 means next year; without versionNo and typeName a draft becomes version 1 of a
 * 经销合同.
 */
interface Draft {
  companyId: number;
  yearsAgo: number;
  status: string;
  /** The year's task by product group, in units of 10,000 yuan. */
  tasks: Record<number, number>;
  versionNo?: number;
  typeName?: string;
}

/**
 * The position decides id, code suffix and creation time, so a draft inserted in the middle
 * renumbers all that follow.
 */
const drafts: Draft[] = [
  { companyId: 301, yearsAgo: -1, status: 'drafted', tasks: { 2: 60 }, typeName: '热水器专项合同' },
  { companyId: 301, yearsAgo: -1, status: 'published', tasks: { 1: 500, 2: 160 } },
  { companyId: 301, yearsAgo: 0, status: 'in_force', tasks: { 1: 450, 2: 140 }, versionNo: 2 },
  { companyId: 301, yearsAgo: 0, status: 'agree_stop', tasks: { 1: 400, 2: 120 } },
  { companyId: 301, yearsAgo: 1, status: 'overdue', tasks: { 1: 380, 2: 110 } },
  { companyId: 301, yearsAgo: 2, status: 'overdue', tasks: { 1: 330, 2: 90 } },
  { companyId: 301, yearsAgo: 3, status: 'overdue', tasks: { 1: 280 } },
  { companyId: 301, yearsAgo: 4, status: 'overdue', tasks: { 1: 240 } },
  { companyId: 302, yearsAgo: -1, status: 'published', tasks: { 1: 130 } },
  { companyId: 302, yearsAgo: 0, status: 'in_force', tasks: { 1: 120 } },
  { companyId: 302, yearsAgo: 1, status: 'overdue', tasks: { 1: 90 } },
  { companyId: 401, yearsAgo: -1, status: 'published', tasks: { 3: 800, 4: 420 } },
  { companyId: 401, yearsAgo: 0, status: 'in_force', tasks: { 3: 720, 4: 380 } },
  { companyId: 401, yearsAgo: 1, status: 'overdue', tasks: { 3: 500, 4: 260 } },
];

export const seedContracts = (): Contract[] =>
  drafts.map(({ companyId, yearsAgo, status, tasks, versionNo = 1, typeName = '经销合同' }, place) => {
    // In 2025, a yearsAgo of -1 gives 2026 and 2 gives 2023.
    const effectYear = dayjs(now()).year() - yearsAgo;
    const supplierName = companies.find(({ id }) => id === companyId)?.companyName ?? '';
    // The percentages add up to 100, so the months add up to the year: a task of 450 at 9 percent
    // puts 40.5 on January.
    const extendDTOList = Object.entries(tasks).map(([id, task]) => ({
      productGroupId: Number(id),
      productGroupName: productTeams.find((team) => team.id === Number(id))?.name ?? '',
      monthTaskJson: JSON.stringify(seasons.map((share) => (task * share) / 100)),
    }));
    // createAt is 8 December before the contract's year, but at the latest some hours ago: 20 for
    // the first draft, one less for each further one.
    return {
      id: 7001 + place,
      companyId,
      contractCode: `HT${effectYear}${companyId}${String(place + 1).padStart(2, '0')}`,
      name: `${effectYear}年度${typeName}`,
      supplierName,
      createAt: Math.min(dayjs(`${effectYear - 1}-12-08T10:20`).valueOf(), now() - (20 - place) * 3_600_000),
      productGroupNames: extendDTOList.map(({ productGroupName }) => productGroupName).join('、'),
      typeName,
      effectYear,
      price: sum(Object.values(tasks)).toNumber(),
      versionNo,
      status,
      extendDTOList,
    };
  });
