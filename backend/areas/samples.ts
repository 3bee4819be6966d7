/*
 * Keeps the reports that stores file about items, each with its photos, and shows them to the
 * store's own people and to the dealer account it buys from. Both sides read the one list in
 * `state.samples`: the store routes go through `storeFor`, which checks the user's role, and the
 * dealer routes through `dealerSamples`, which keeps only the stores that `dealerStores` yields. A
 * report starts with audit status 0, and `judgeSample` moves it to 1 or -1. Correcting it sets 0
 * again, unless it has already passed.
 */
import type { DealerSample, SampleDraft, SampleRecord } from 'app/features/sample/sampleService';
import type { FastifyInstance } from 'fastify';
import { type Api, data, refuse, refused, Stop, type User } from '../api';
import { now } from '../clock';
import { isOneOf, isWithin, nextId, page } from '../rows';
import { companies } from '../seed/people';
import { drawSample } from '../seed/samplePictures';
import type { StoredSample } from '../seed/samples';
import type { State } from '../state';
import { dealerStores, needPermission } from './companies';
import { serveDrawings } from './files';
import { roleIn, storeFor } from './stores';

const STORE = '/api/vorn/dms';
const DEALER = '/api/vorn/dealer/arrival';
/**
 * A report needs exactly this many photos; fewer or more are refused.
 */
const PHOTOS = 5;

/**
 * The store to check comes from the report that was found, not from the request, so naming another
 * store in the body gains nothing. Ids are compared as text because a path gives a text.
 */
function sampleFor(state: State, user: User, id: unknown) {
  const sample = state.samples.find((one) => String(one.id) === String(id));
  if (!sample) throw new Stop(404, { message: '上样信息不存在' });
  storeFor(state, user, sample.storeId, 'sample');
  return sample;
}

/** What a report holds as its store sends it. */
function contentOf(sent: SampleDraft) {
  // Both filing and correcting call this before they store anything, so a refusal leaves the state
  // as it was.
  if (!sent.itemId || !sent.itemName) throw refused('请选择商品');
  if (sent.images?.length !== PHOTOS) throw refused('请上传全部照片');
  // The fields are picked one by one, so an `id` or `createdBy` in the body never reaches the
  // stored report. Status 0 and the cleared reason belong to the content, which is how a rejected
  // report goes back to waiting once it is corrected.
  return {
    itemId: sent.itemId,
    itemCode: sent.itemCode,
    itemName: sent.itemName,
    specification: sent.specification,
    leafCategoryId: sent.leafCategoryId,
    mainImage: sent.itemImage,
    images: sent.images,
    remark: String(sent.remark ?? '').slice(0, 100),
    auditStatus: 0,
    rejectReason: '',
  };
}

function correct(state: State, user: User, sent: SampleDraft) {
  const sample = sampleFor(state, user, sent.id);
  if (sample.auditStatus === 1) return refuse('该上样信息已审批通过，不能修改');
  // A clerk may correct only the reports under their own name, a shopower those of colleagues as
  // well.
  if (sample.createdBy !== user.realName && roleIn(user, sample.storeId) !== 'shopower')
    return refuse('只能修改自己创建的上样信息');
  Object.assign(sample, contentOf(sent));
  return data(true);
}

/** The reports of the stores that buy from the dealer account which the user acts for. */
function dealerSamples(state: State, user: User): DealerSample[] {
  needPermission(user, 'dealers-new-item-list-v2');
  const dealerName = companies.find(({ id }) => id === user.companyId)?.companyName ?? '';
  const stores = dealerStores(state, user);
  // `flatMap` filters and reshapes in one pass: a report from a store outside the list gives an
  // empty array and vanishes, any other gives one row with store details in place of `storeId`.
  return state.samples.flatMap(({ storeId, ...sample }) => {
    const store = stores.find((one) => one.storeBasicDto.id === storeId);
    if (!store) return [];
    const { name = '', type, channelType, addressInfo, addressDetail } = store.storeBasicDto;
    return {
      ...sample,
      dealerName,
      storeName: name,
      storeAddress: [addressInfo, addressDetail].filter(Boolean).join(' '),
      channelType: String(channelType),
      storeType: String(type),
    };
  });
}

/**
 * Case is ignored. A part made of spaces is trimmed to nothing, which every text includes, so such
 * a filter lets all rows through.
 */
const includes = (text: string | undefined, part = '') =>
  (text ?? '').toLowerCase().includes(part.trim().toLowerCase());

const matches = (sample: DealerSample, query: Record<string, string>) =>
  (['dealerName', 'storeName', 'specification'] as const).every((key) => includes(sample[key], query[key])) &&
  (['storeType', 'channelType', 'auditStatus'] as const).every((key) => isOneOf(query[key], sample[key])) &&
  isWithin(sample.createdAt, query.createStartAt, query.createDateEnd);

function pageOf(rows: SampleRecord[], query: Record<string, string>) {
  const found = page(rows, query).data;
  return { data: found, empty: !found.length };
}

/** Its store knows whose the report is. */
const atStore = ({ storeId: _, ...sample }: StoredSample): SampleRecord => sample;

/**
 * Only a waiting report can be judged. A second verdict is refused, and so is an unknown id,
 * because `undefined` is not 0 either. A reason given along with a pass is dropped.
 */
export const judgeSample = (state: State, id: number, passes: boolean, reason = '') => {
  const sample = state.samples.find((one) => one.id === id);
  if (sample?.auditStatus !== 0) throw refused('该上样信息不在审批中');
  Object.assign(sample, { auditStatus: passes ? 1 : -1, rejectReason: passes ? '' : reason });
};

export function addSamples(api: Api, server: FastifyInstance) {
  api.get(`${STORE}/arrivals`, ({ state, user, query }) => {
    // The id is taken from the store that was found, since the strict comparison below would fail
    // with the text from the query.
    const { id } = storeFor(state, user, query.storeId, 'sample').storeBasicDto;
    const found = state.samples.filter(
      ({ storeId, itemName, itemCode, specification }) =>
        storeId === id && [itemName, itemCode, specification].some((text) => includes(text, query.word)),
    );
    return pageOf(found.map(atStore), query);
  });
  api.get(`${STORE}/arrival/:id`, ({ state, user, params }) =>
    data(atStore(sampleFor(state, user, params.id))),
  );
  api.post<SampleDraft>(`${STORE}/arrival`, ({ state, user, body }) => {
    const storeId = storeFor(state, user, body.storeId, 'sample').storeBasicDto.id ?? 0;
    const id = nextId(state.samples);
    const sample: StoredSample = {
      id,
      storeId,
      createdBy: user.realName,
      createdAt: now(),
      ...contentOf(body),
    };
    // New reports go to the front, and the filters in the list routes keep that order.
    state.samples.unshift(sample);
    return data({ id });
  });
  api.post<SampleDraft>(`${STORE}/arrival/update`, ({ state, user, body }) => correct(state, user, body));

  api.get(`${DEALER}/page`, ({ state, user, query }) =>
    pageOf(
      dealerSamples(state, user).filter((sample) => matches(sample, query)),
      query,
    ),
  );
  api.get(`${DEALER}/detail/:id`, ({ state, user, params }) => {
    // Searching only what `dealerSamples` returns gives a report from another dealer's store the
    // same 404 as an id that doesn't exist.
    const sample = dealerSamples(state, user).find(({ id }) => String(id) === params.id);
    if (!sample) throw new Stop(404, { message: '上样信息不存在' });
    return data(sample);
  });

  serveDrawings(server, '/pictures/samples', drawSample);
}
