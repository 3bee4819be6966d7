/*
 * Shows one product report by its id and offers an edit link to those who may still change it. The
 * id from the route goes through useRecord into DetailPage, and the header link and the body are
 * both functions of the sample that comes back. The audit status steers two things: whether the
 * edit link can appear, and what the approval section says.
 */
import { DetailPage } from 'app/components/page/DetailPage';
import { HeaderText } from 'app/components/page/HeaderText';
import { useReturn } from 'app/components/page/useReturn';
import { RecordSection } from 'app/components/record/RecordSection';
import { useRecord } from 'app/components/record/useRecord';
import { currentStore } from 'app/features/home/currentStore';
import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { momentOf } from 'framework/core/day';
import { theme } from 'framework/ui-kit/theme';
import { auditStatus } from '../auditStatus';
import { GoodsSection, SampleSections } from '../parts/SampleSections';
import type { SampleRoutes } from '../routes';
import type { SampleRecord } from '../sampleService';
import { samples } from '../samples';

/**
 * One value serves two rules: a report with this status can be edited again, and its approval
 * section gets a row with the reason.
 */
const REJECTED = -1;

/** Until it is approved, a report can be changed by whoever wrote it and by the store's owner. */
const mayChange = ({ auditStatus: status, createdBy }: SampleRecord) =>
  [0, REJECTED].includes(status) &&
  (createdBy === user.getState().detailInfo.name || currentStore.getState().role === 'shopower');

/** How the store shows a new product, and what the head office says to it. */
export default function SampleDetail({ params: { id } }: { params: SampleRoutes['NewProductDetail'] }) {
  // The loader closes over the id, so a reload asks for the same report.
  const record = useRecord(() => dispatch(samples.getDetail(id)));
  // The editor is pushed on top of this screen, so the sample shown here may be out of date once
  // the user comes back from it.
  useReturn(record.reload);
  return (
    <DetailPage
      title="新品上样详情"
      record={record}
      headerRight={(sample) =>
        mayChange(sample) && (
          <HeaderText onPress={() => router.push('NewProductCreate', { detail: sample })}>修改</HeaderText>
        )
      }
    >
      {(sample) => {
        // A status without a text drops the whole approval section. With -1 and an empty
        // rejectReason the second row reads '--'; with 0 that entry is false instead of a row, so
        // RecordSection has to accept false among its rows.
        const { text, color } = auditStatus(sample.auditStatus);
        return (
          <>
            {text && (
              <RecordSection
                label="审批信息"
                rows={[
                  { label: '审批状态', value: text, color },
                  sample.auditStatus === REJECTED && {
                    label: '驳回原因',
                    value: sample.rejectReason || '--',
                    color: theme.red,
                  },
                ]}
              />
            )}
            <GoodsSection sample={sample} label="商品信息" />
            <SampleSections sample={sample} />
            <RecordSection
              label="创建信息"
              rows={[
                { label: '创建人', value: sample.createdBy },
                { label: '创建时间', value: momentOf(sample.createdAt) },
              ]}
            />
          </>
        );
      }}
    </DetailPage>
  );
}
