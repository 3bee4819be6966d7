/*
 * Turns the loose extras of a notice into the params of the collection pages, with one reader for
 * each route. Ids and records that a page can't do without go through `missing` when they can't be
 * read.
 */
import { type Extra, idIn, missing, type Notices, numberIn, recordIn, textIn } from 'app/router/noticeParams';
import type { AnyRecord, CommonRecord, InspectionRecord, VisitRecord } from './collectionService';
import type { CollectionRoutes } from './routes';

const activityOf = ({ activityId, title }: Extra) => ({
  activityId: idIn(activityId) ?? missing('活动'),
  title: textIn(title),
});

/** A record to correct. Without its content it would be emptied. */
function recordOf<Row extends AnyRecord>({ id, item }: Extra, content: keyof Row, parts?: Partial<Row>) {
  // With neither an id nor an item the notice asks for a new record, and the form opens empty.
  if (id === undefined && item === undefined) return undefined;
  const record = recordIn<Row>(item, parts);
  // An id alone isn't enough: an inspection without `extraJson` ends in `missing`, since saving
  // its empty form would overwrite the stored answers.
  return record && idIn(record.id) && record[content] ? record : missing('记录');
}

export const collectionNotices: Notices<CollectionRoutes> = {
  DataCollectionCommonList: (extra) => ({
    ...activityOf(extra),
    status: numberIn(extra.status),
    activityStart: numberIn(extra.activityStart),
    activityEnd: numberIn(extra.activityEnd),
  }),
  DataCollectionCommonDetailCreate: (extra) => ({
    ...activityOf(extra),
    item: recordOf<CommonRecord>(extra, 'scenePicJson'),
  }),
  DataCollectionSaleServiceDetailCreate: (extra) => ({
    ...activityOf(extra),
    item: recordOf<VisitRecord>(extra, 'name', { addressDTO: {} }),
  }),
  DataCollectionSaleServiceDetail: activityOf,
  StoreInspectionCreate: (extra) => ({
    ...activityOf(extra),
    item: recordOf<InspectionRecord>(extra, 'extraJson'),
  }),
  StoreInspectionDetail: (extra) => ({ ...activityOf(extra), id: idIn(extra.id) ?? missing('记录') }),
};
