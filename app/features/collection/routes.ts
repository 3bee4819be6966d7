import type { Screens } from 'app/router/screen';
import type { Activity, CommonRecord, InspectionRecord, RecordId, VisitRecord } from './collectionService';

/** What a form files or corrects; without an item a new record is made. */
export interface FormParams<Row = never> {
  activityId: RecordId;
  /** Of the activity. */
  title?: string;
  item?: Row;
}

export interface CollectionRoutes {
  DataCollection: undefined;
  DataCollectionCommonList: { activityId: RecordId } & Partial<
    Pick<Activity, 'title' | 'status' | 'activityStart' | 'activityEnd'>
  >;
  DataCollectionCommonDetailCreate: FormParams<CommonRecord>;
  DataCollectionSaleServiceList: undefined;
  DataCollectionSaleServiceDetailCreate: FormParams<VisitRecord>;
  /** Photos of the store alone; only a notification leads there. */
  DataCollectionSaleServiceDetail: FormParams;
  StoreInspectionList: undefined;
  StoreInspectionCreate: FormParams<InspectionRecord>;
  /** `item` shows at once, where it is known. */
  StoreInspectionDetail: { id: RecordId; activityId: RecordId; title?: string; item?: InspectionRecord };
}

declare module 'app/router/routes' {
  interface Routes extends CollectionRoutes {}
}

export const collectionScreens: Screens<CollectionRoutes> = {
  DataCollection: () => import('./screens/ActivityList'),
  DataCollectionCommonList: () => import('./screens/CommonRecordList'),
  DataCollectionCommonDetailCreate: () => import('./screens/CommonRecordForm'),
  DataCollectionSaleServiceList: () => import('./screens/VisitList'),
  DataCollectionSaleServiceDetailCreate: () => import('./screens/VisitForm'),
  DataCollectionSaleServiceDetail: () => import('./screens/StorePhotoForm'),
  StoreInspectionList: () => import('./screens/InspectionList'),
  StoreInspectionCreate: () => import('./screens/InspectionForm'),
  StoreInspectionDetail: () => import('./screens/InspectionDetail'),
};
