import type { Region } from 'app/features/config/configCenterService';
import { agent } from 'framework/core/agent';
import type { Moment } from 'framework/core/day';
import { bodyOf, given, type Page, type PageQuery } from 'framework/core/request';

export type RecordId = number | string;

/** What the head office collects from stores for a time. */
export interface Activity {
  id: RecordId;
  activityTitle?: string;
  title?: string;
  /** 1 store data, 2 visits after the sale, 3 store inspections. */
  activityType: number;
  /** 1 enabled, 2 disabled. */
  status: number;
  activityStart?: number;
  activityEnd?: number;
  createdAt?: Moment;
}

/** What the backend and the review add to a record. */
interface Filed {
  id: RecordId;
  /** 0 waits for the review, 1 approved; 2 or -1, by the kind of record, rejected. */
  status: number;
  rejectReason?: string;
  createdBy?: string;
  createdAt?: Moment;
}

/** Without an id the record is new. */
interface Draft {
  id?: RecordId;
  activityId: RecordId;
  storeId?: number;
}

/** Photos of the store with a remark; lists of photos travel as JSON texts. */
export interface CommonDraft extends Draft {
  name?: string;
  mobile?: string;
  scenePicJson: string;
  remark: string;
}

export interface VisitAddress extends Region {
  adCode?: string;
  address?: string;
  doorplate?: string;
  longitude?: number | string;
  latitude?: number | string;
}

/** A visit to a customer after the sale. */
export interface VisitDraft extends Draft {
  name: string;
  mobile: string;
  addressDTO: VisitAddress;
  /** "YYYY-MM-DD" */
  serviceDate: string;
  /** 1 a safety check, 2 cleaning. */
  serviceType: number;
  /** 1: the customer thinks of trading old appliances in. */
  exchange: number;
  /** The JSON text of the categories that the customer thinks of. */
  exchangeCategory: string;
  serPicJson: string;
  custPicJson: string;
  remark: string;
}

export interface InspectionDraft extends Draft {
  /** Who inspected. */
  name: string;
  /** The answers, by question. */
  extraJson: Record<string, string | undefined>;
}

export type CommonRecord = CommonDraft & Filed;
export type VisitRecord = VisitDraft & Filed;
/** The answers come back as the text of what was sent. */
export type InspectionRecord = Omit<InspectionDraft, 'extraJson'> & Filed & { extraJson?: string };

export type AnyRecord = CommonRecord | VisitRecord | InspectionRecord;
export type AnyDraft = CommonDraft | VisitDraft | InspectionDraft;

export interface ActivityQuery {
  activityChannel?: number;
  activityType?: number;
  status?: number;
  activityTitleLike?: string;
}

export interface RecordQuery {
  activityId?: RecordId;
  storeId?: number;
  status?: number;
}

const FILES = '/api/vorn/mobile/file';

/** The end of these lists is told by the number of all rows. */
const pagesOf =
  <Row, Query>(kind: string) =>
  async (query: Query & PageQuery): Promise<Page<Row>> => {
    const page = await bodyOf<Page<Row> | null>(agent.get(`${FILES}/${kind}/paging`).query(query));
    const total = page?.total ?? 0;
    return { data: page?.data, total, totalPage: Math.ceil(total / query.pageSize) };
  };

export const getActivities = pagesOf<Activity, ActivityQuery>('activity');
export const getCommonRecords = pagesOf<CommonRecord, RecordQuery>('activity/common');
export const getInspections = pagesOf<InspectionRecord, RecordQuery>('activity/common');
export const getVisits = pagesOf<VisitRecord, RecordQuery>('activityXf');

const store = (request: ReturnType<typeof agent.post>, { id }: Draft) =>
  given(bodyOf(request), id ? '修改失败，请联系管理员' : '创建失败，请联系管理员');

export const saveRecord = (record: CommonDraft | InspectionDraft) =>
  store(
    record.id
      ? agent.put(`${FILES}/activity/common/update`).send(record)
      : agent.post(`${FILES}/activity/common/create`).send(record),
    record,
  );

export const saveVisit = (visit: VisitDraft) =>
  store(agent.post(`${FILES}/activityXf/${visit.id ? 'update' : 'create'}`).send(visit), visit);
