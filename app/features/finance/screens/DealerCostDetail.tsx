/*
 * Shows one application from two sources: company, type, reason and photos come from the `detail`
 * passed in the route, while the case files are requested by its id. All sections are built in the
 * function given to DetailPage, which receives the loaded files. The total is the decimal sum of
 * the files' `apply` amounts, so 0.1 and 0.2 give 0.3; it is not read from the application's own
 * `total`.
 */
import { yuan } from 'app/components/formatMoney';
import { ListCard } from 'app/components/lists/ListCard';
import { DetailPage } from 'app/components/page/DetailPage';
import { PhotoStrip } from 'app/components/photos/PhotoStrip';
import { FactGrid } from 'app/components/record/FactGrid';
import { RecordSection } from 'app/components/record/RecordSection';
import { useRecord } from 'app/components/record/useRecord';
import { dispatch } from 'app/state/model';
import { dayOf } from 'framework/core/day';
import { sum } from 'framework/core/decimal';
import { photosIn } from 'framework/core/unpacked';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text } from 'react-native';
import { costType, dealerCost } from '../cost/costs';
import type { FinanceRoutes } from '../routes';

/** An application with what it took of each case file. */
export default function DealerCostDetail({ params }: { params: FinanceRoutes['DealerCostDetail'] }) {
  // The object the list passed on; its fields are not requested again here, so they are as fresh
  // as that list.
  const { detail } = params;
  // Yields the case file lines, not a newer copy of the application.
  const lines = useRecord(() => dispatch(dealerCost.getDetail(detail.id)));
  // Needs only the route's `detail`, so it does not depend on the request; an empty result leaves
  // out the whole attachment section.
  const photos = photosIn(detail.appendix);
  // File texts fall back with `||`, so an empty string shows "--" just as null does. The date uses
  // `??`, which steps in only when `dayOf` gives null or undefined.
  return (
    <DetailPage title="费用抵充详情" record={lines}>
      {(files) => (
        <>
          <RecordSection
            label="公司信息"
            rows={[
              { label: '经销商: ', value: detail.companyName },
              { label: '费用申请类型: ', value: costType(detail.type).text },
              { label: '申请时间: ', value: dayOf(detail.updatedAt) ?? '--' },
            ]}
          />
          <RecordSection
            label="费用兑现明细（单位：元）"
            totalPrice={sum(files.map(({ apply }) => apply)).toFixed()}
          >
            {files.map((file) => (
              <ListCard key={file.id} title={`结案文件编号：${file.fileCode || '--'}`}>
                <FactGrid
                  facts={[
                    { label: '文件描速: ', value: file.fileRemark || '--', wide: true },
                    { label: '客户编码: ', value: file.companyCode || '--' },
                    { label: '期末余额: ', value: yuan(file.balance) },
                    { label: '申请金额: ', value: yuan(file.apply) },
                    { label: '抵充后余额: ', value: yuan(file.offsetBalance) },
                  ]}
                />
              </ListCard>
            ))}
          </RecordSection>
          <RecordSection label="申请理由" contentStyle={styles.reason}>
            <Text style={styles.text} numberOfLines={5}>
              {detail.remark}
            </Text>
          </RecordSection>
          {photos.length > 0 && (
            <RecordSection label="附件">
              <PhotoStrip photos={photos} label="附件" />
            </RecordSection>
          )}
        </>
      )}
    </DetailPage>
  );
}

const styles = createStyles({
  // Around the text: in its own padding the line after the last would show.
  reason: { padding: theme.padding },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
});
