/*
 * Files photos of the store through the shared photo form; no item is passed on, so this makes a
 * new record.
 */
import { PhotoRecordForm } from '../parts/PhotoRecordForm';
import type { CollectionRoutes } from '../routes';

export default function StorePhotoForm({
  params: { activityId, title },
}: {
  params: CollectionRoutes['DataCollectionSaleServiceDetail'];
}) {
  return (
    <PhotoRecordForm params={{ activityId, title }} title="销服资料收集详情" photosLabel="门店照片" done="" />
  );
}
