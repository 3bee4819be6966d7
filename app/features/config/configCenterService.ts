/*
 * Reads shared settings, dictionaries, business categories and the region tree from the backend,
 * each with one GET request. The settings differ only in the last part of their path, and the
 * dictionaries share one endpoint that takes a list of type codes. The sample, dictionary and
 * category readers put an empty object or list in place of an absent reply. The carousel, the sale
 * float and the region tree can come back as null, which their callers have to handle.
 */
import { agent } from 'framework/core/agent';
import { withLists } from 'framework/core/lists';
import { bodyOf, resultIfAny, resultOf } from 'framework/core/request';

/** An entry of a dictionary: the code that records carry and its text. */
export interface DictEntry {
  value: string | number;
  name: string;
}
export type DictionaryResult = Record<string, DictEntry[] | undefined>;

export interface Picture {
  url?: string;
}

export interface RegionNode {
  value: string | number;
  name: string;
  children?: RegionNode[];
}

/** The region of an address. */
export interface Region {
  province?: string;
  city?: string;
  region?: string;
  provinceId?: number | string;
  cityId?: number | string;
  regionId?: number | string;
}

/**
 * Hands back the request itself and not its result, so that the carousel can still call `open()`
 * on it first.
 */
const configOf = (name: string) => agent.get(`/api/admin/mobile/config/app_config_${name}`);
const config = <T>(name: string) => resultOf<Partial<T> | null>(configOf(name));

export const getAppConfigCarousel = () =>
  resultOf<{ appCarouselImg?: Picture[] } | null>(configOf('carousel').open());
/**
 * Callers read `length` of the lists without a check, so both have to be there even when the reply
 * is null.
 */
export const getNewProductSample = async () =>
  withLists(
    (await config<{ newOnSampleImg: Picture[]; storeSampleImg: Picture[] }>('new_on_sample')) ?? {},
    'newOnSampleImg',
    'storeSampleImg',
  );
export const getAppConfigSaleFloat = () => config<{ storeSaleFloat: number }>('sale_float');

const dictionaries = <Reply>(typeCodeList: readonly string[]) =>
  resultIfAny<Reply>(agent.get('/api/zell/dict/column/list_by_type_code').query({ typeCodeList }));

export const getDictValue = async (typeCodeList: readonly string[]) =>
  (await dictionaries<DictionaryResult>(typeCodeList)) ?? {};

/** One dictionary, which may come without its code. */
export async function getDictEntries(code: string): Promise<DictEntry[]> {
  // The reply is either the list itself or an object by code: for `warehouseType`, both `[a]` and
  // `{ warehouseType: [a] }` give `[a]`, and an object without that key gives an empty list.
  const found = await dictionaries<DictionaryResult | DictEntry[]>([code]);
  return (Array.isArray(found) ? found : found?.[code]) ?? [];
}

/** The business categories as picker options. */
export async function getBusinessCategoryList() {
  const rows = await resultIfAny<{ businessType: { id: number; name: string } }[]>(
    agent.get('/api/vorn/business/all?status=1'),
  );
  return (rows ?? []).map(({ businessType: { id, name } }) => ({ label: name, value: id }));
}

export const getAddress = () => bodyOf<RegionNode[] | null>(agent.get('/api/getAddress'));
