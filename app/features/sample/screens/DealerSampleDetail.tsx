/*
 * Loads one report by the id in the route and shows its goods, its store, who made it and when,
 * then its photos and remark. The store's channel and type arrive as codes, which are turned into
 * names through the dictionaries while rendering.
 */
import { DetailPage } from 'app/components/page/DetailPage';
import { RecordSection } from 'app/components/record/RecordSection';
import { useRecord } from 'app/components/record/useRecord';
import { dispatch } from 'app/state/model';
import { momentOf } from 'framework/core/day';
import { GoodsSection, SampleSections } from '../parts/SampleSections';
import { useShopKinds } from '../parts/useShopKinds';
import type { SampleRoutes } from '../routes';
import { dealerSamples } from '../samples';

/** How one of the dealer's stores shows a new product. */
export default function DealerSampleDetail({
  params: { id },
}: {
  params: SampleRoutes['DealerNewProductDetail'];
}) {
  // The loader closes over the route's id, which may be a number or a string.
  const record = useRecord(() => dispatch(dealerSamples.getDetail(id)));
  const kindOf = useShopKinds();
  return (
    <DetailPage title="新品上样详情" record={record}>
      {(sample) => {
        // Either name is undefined when the dictionary has no entry for the code, and the rows
        // below then show a dash.
        const { channel, type } = kindOf(sample);
        // The creator uses || so that an empty name also turns into dashes, whereas ?? replaces
        // just a null or undefined channel or type.
        return (
          <>
            <GoodsSection sample={sample} label="上样商品" modelLabel="商品型号：" />
            <RecordSection
              label="门店信息"
              rows={[
                { label: '经销商：', value: sample.dealerName },
                { label: '门店：', value: sample.storeName },
                { label: '渠道类型：', value: channel ?? '-' },
                { label: '门店类型：', value: type ?? '-' },
                { label: '门店地址：', value: sample.storeAddress },
              ]}
            />
            <RecordSection
              label="创建信息"
              rows={[
                { label: '创建人：', value: sample.createdBy || '--' },
                { label: '创建时间：', value: momentOf(sample.createdAt) },
              ]}
            />
            <SampleSections sample={sample} />
          </>
        );
      }}
    </DetailPage>
  );
}
