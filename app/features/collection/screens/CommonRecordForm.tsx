/*
 * Files or corrects a common record through the shared photo form; an `item` in the params makes
 * it a correction.
 */
import { PhotoRecordForm } from '../parts/PhotoRecordForm';
import type { CollectionRoutes } from '../routes';

export default function CommonRecordForm({
  params,
}: {
  params: CollectionRoutes['DataCollectionCommonDetailCreate'];
}) {
  return (
    <PhotoRecordForm
      params={params}
      title={`${params.item ? '编辑' : '创建'}常规资料收集`}
      photosLabel="常规资料"
      hasContact
    />
  );
}
