/*
 * Opens the report editor. A detail in the params makes it load that report again by its id, so
 * the form doesn't rest on the passed copy; without one the load gives null and ReportForm
 * receives that.
 */
import { EditorPage } from 'app/components/page/EditorPage';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { dispatch } from 'app/state/model';
import { ReportForm } from '../parts/ReportForm';
import type { SampleRoutes } from '../routes';
import { samples } from '../samples';

export default function SampleForm({
  params: { detail },
}: {
  params: NonNullable<SampleRoutes['NewProductCreate']>;
}) {
  const { may } = useOpenedStore();
  return (
    <EditorPage
      title={detail ? '编辑新品上样' : '创建新品上样'}
      refusal={!may('newProduct_list') && '您没有上报新品上样的权限'}
      load={async () => (detail ? dispatch(samples.getDetail(detail.id)) : null)}
    >
      {(sample) => <ReportForm sample={sample} />}
    </EditorPage>
  );
}
