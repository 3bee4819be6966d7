/*
 * Keeps a store's book of channel resources, in four kinds that share their handling and differ
 * only in the entries of `kinds`. Creating and updating check what was sent, then copy only the
 * fields listed for the kind. Changes to an existing record pass through `resourceFor`, which
 * decides whether the user may touch it, and auditing or handing over asks for a further right.
 * Rows are changed in place in the shared state, so the checks have to come before the first
 * write.
 */
import type { ContractInfo, ResourceKind, ResourceKinds } from 'app/features/resource/resourceTypes';
import { type Api, ok, refuse, refused, type User } from '../api';
import { now } from '../clock';
import { isOneOf, nextId, page } from '../rows';
import type { Stored } from '../seed/resourceDetails';
import type { State } from '../state';
import { roleIn, storeFor } from './stores';

const BOOK = '/api/parvenza/mobile/smartStore';

type Resource = Stored<ResourceKinds[ResourceKind]>;
/**
 * Nothing about the fields is known yet; `refusalOf` checks the few that must be right.
 */
type Sent = Record<string, unknown> & { id?: unknown; storeId?: unknown };

/**
 * What sets one kind of resource apart from the others.
 */
interface Kind {
  /** In the paths. */
  word: string;
  /** What no two of them should share. */
  key: string;
  /**
   * The fields a request may set. Others, such as auditStatus or userId, are ignored when sent.
   */
  written: readonly string[];
}

/**
 * Terms of cooperation, shared by every kind but the old customers.
 */
const terms = ['storeCoopMode', 'rebate', 'signedProtocol', 'contractInfoDtoList'];
/**
 * The numbers are also the keys of the stored lists and the kinds in the paths.
 */
const kinds: Record<ResourceKind, Kind> = {
  1: {
    word: 'oldCustomer',
    key: 'mobile',
    written: [
      ...['name', 'mobile', 'sex', 'level', 'bornDate', 'buyDate', 'installDate', 'checkInDate'],
      ...['handoverDate', 'communityName', 'houseType', 'address', 'decorationStyle'],
    ],
  },
  2: {
    word: 'designCompany',
    key: 'companyName',
    written: [
      ...['companyName', 'companyFullName', 'companySize', 'peerBrandName', 'companyAddress'],
      ...['busLicenseCode', 'companyType', 'level', 'companyDoorPictures', 'coopPeerBrand', 'haveHall'],
      ...['haveKorloProduct', 'isVip', ...terms],
    ],
  },
  3: {
    word: 'diffIndustry',
    key: 'name',
    written: [
      ...['name', 'brand', 'level', 'storeAddress', 'avgOrderAmount', 'yearOrderQuantity'],
      ...['haveKorloProduct', 'storeDoorPictures', ...terms],
    ],
  },
  4: {
    word: 'threeWork',
    key: 'mobile',
    written: ['name', 'mobile', 'jobs', 'yearOrderQuantity', ...terms],
  },
};

/**
 * Reads a field that not every kind has; missing and null both become empty text.
 */
const textOf = (record: object, field: string) => String((record as Record<string, unknown>)[field] ?? '');
/**
 * Takes the kind as text or number and returns the stored array itself, which creating relies on
 * to add its row. An unknown kind gives an empty list.
 */
const rowsOf = ({ resourceBook }: State, kind: unknown): Resource[] =>
  resourceBook.resources[Number(kind) as ResourceKind] ?? [];

/** A resource of a store where the user may change it. */
function resourceFor(state: State, user: User, kind: unknown, id: unknown) {
  const resource = rowsOf(state, kind).find((row) => String(row.id) === String(id));
  if (!resource) throw refused('没有找到该渠道资源');
  storeFor(state, user, resource.storeId, 'channel_resources_create');
  // The role shopower may change everyone's records in the store, any other role only the own
  // ones.
  if (roleIn(user, resource.storeId) !== 'shopower' && resource.userId !== user.userId)
    throw refused('只能修改自己的渠道资源');
  return resource;
}

/**
 * Returns the message to refuse with, or undefined when all is well. Only the key field and the
 * contacts are checked, and a missing or empty contact list passes.
 */
const refusalOf = ({ key }: Kind, sent: Sent) => {
  const contacts = (sent.contractInfoDtoList ?? []) as ContractInfo[];
  if (!textOf(sent, key).trim()) return '资料不完整，请检查后再保存';
  // Each contact needs a name, a post and a mobile number of 11 digits starting with 1.
  return contacts.every(({ name, post, mobile = '' }) => name && post && /^1\d{10}$/.test(mobile))
    ? undefined
    : '联系人信息不完整';
};

function write(resource: Resource, { written }: Kind, sent: Sent) {
  // A field left out keeps its value, while one sent as null is overwritten with null.
  for (const field of written)
    if (field in sent) (resource as unknown as Record<string, unknown>)[field] = sent[field];
  // What stands elsewhere in the record than in what is sent.
  if (typeof sent.images === 'string') resource.serial.images = sent.images;
  // Written for whatever kind it is sent with, as it stands in none of the lists.
  if (sent.customerOrderInfoDto) Object.assign(resource, { customerOrderInfoDto: sent.customerOrderInfoDto });
}

function found(state: State, user: User, kind: unknown, query: Record<string, string>) {
  const { name = '', auditStatus } = query;
  const storeId = storeFor(state, user, query.storeId).storeBasicDto.id;
  // Clerks see their own records whatever userId they ask for; others may narrow the list to one
  // person or leave it open.
  const userId = roleIn(user, storeId) === 'clerk' ? String(user.userId) : query.userId;
  // The name searched for is matched against companyName where there is one, otherwise against
  // name.
  return rowsOf(state, kind)
    .filter((row) => row.storeId === storeId && (!userId || String(row.userId) === userId))
    .filter((row) => (textOf(row, 'companyName') || textOf(row, 'name')).includes(name.trim()))
    .filter((row) => isOneOf(auditStatus, row.auditStatus));
}

export function addResources(api: Api) {
  api.get(`${BOOK}/paging/:kind`, ({ state, user, params, query }) => {
    const rows = found(state, user, params.kind, query);
    // `empty` speaks of everything found, not of the page asked for, so a page past the end does
    // not set it.
    return ok({ ...page(rows, query, ({ createdAt: _, ...row }) => row), empty: !rows.length });
  });
  api.get(`${BOOK}/check/:kind`, ({ state, user, params, query }) => {
    const { key = '' } = kinds[Number(params.kind) as ResourceKind] ?? {};
    // Looks through all stores where the user has a role, not just the one at hand.
    const known = rowsOf(state, params.kind).filter(({ storeId }) => roleIn(user, storeId));
    // True means the value is still free. Only the value asked for is trimmed, not the stored one.
    return ok(!known.some((row) => textOf(row, key) === query.uniqueKey?.trim()));
  });

  // Object keys come as text, so `code` is "1" to "4"; `rowsOf` turns it back into a number.
  for (const [code, kind] of Object.entries(kinds)) {
    api.post<Sent>(`${BOOK}/${kind.word}/create`, ({ state, user, body }) => {
      const storeId = Number(
        storeFor(state, user, body.storeId, 'channel_resources_create').storeBasicDto.id,
      );
      const refusal = refusalOf(kind, body);
      if (refusal) return refuse(refusal);
      // Ids are counted across all kinds, so a new resource shares its id with none of another
      // kind.
      const all = Object.values(state.resourceBook.resources).flat();
      // Owner, store and audit state are set here and not taken from the fields sent.
      const resource = {
        id: nextId(all),
        storeId,
        userId: user.userId,
        auditStatus: 0,
        serial: { clerkName: user.realName },
        createdAt: now(),
      } as Resource;
      write(resource, kind, body);
      // New records go to the front of the list.
      rowsOf(state, code).unshift(resource);
      return ok(true);
    });
    api.post<Sent>(`${BOOK}/${kind.word}/update`, ({ state, user, body }) => {
      const resource = resourceFor(state, user, code, body.id);
      const refusal = refusalOf(kind, body);
      if (refusal) return refuse(refusal);
      write(resource, kind, body);
      return ok(true);
    });
  }

  api.post(`${BOOK}/resource/audit`, ({ state, user, body }) => {
    const resource = resourceFor(state, user, body.type, body.id);
    // Comes on top of the checks in `resourceFor`, so auditing takes both rights.
    storeFor(state, user, resource.storeId, 'audit_smart_store');
    if (resource.auditStatus === 1) return refuse('该渠道资源已审批');
    resource.auditStatus = 1;
    return ok(true);
  });
  api.post<{ type: number; ids: unknown[]; userId: number }>(
    `${BOOK}/resource/distribute`,
    ({ state, user, body }) => {
      // Every id is looked up before anything is assigned, so one that is unknown or out of reach
      // stops the whole request.
      const resources = body.ids.map((id) => resourceFor(state, user, body.type, id));
      return assign(state, user, resources, body.userId);
    },
  );
}

/** Gives records of a store's book to one of its clerks: all of them or none. */
export function assign(
  state: State,
  user: User,
  records: { storeId: number; userId: number; serial: { clerkName: string } }[],
  userId: unknown,
) {
  const clerk = state.users.find((one) => String(one.userId) === String(userId));
  // The records may lie in different stores, so the right is checked for each one's store.
  for (const { storeId } of records) storeFor(state, user, storeId, 'audit_smart_store');
  // The new owner must have a role in the store of every record; an empty selection is refused as
  // well.
  if (!clerk || !records.length || !records.every(({ storeId }) => roleIn(clerk, storeId)))
    return refuse('请选择本店的分配人');
  // Writing starts only after all checks have passed, which is what makes it all or none.
  for (const record of records) {
    record.userId = clerk.userId;
    // The name is stored beside the id and has to change with it; the rest of `serial` is carried
    // over.
    record.serial = { ...record.serial, clerkName: clerk.realName };
  }
  return ok(true);
}
