/*
 * Lists the basic facts of an order and of the dealer who placed it, in two sections. Rows are
 * built straight from the record; the plan's month is a row only when `isPlanned` holds, that is
 * for type 10 with subtype 0. An order without a number from SAP shows "-" there.
 */
import { Fact } from 'app/components/record/Fact';
import { RecordSection } from 'app/components/record/RecordSection';
import { Tag } from 'app/components/record/Tag';
import { momentOf } from 'framework/core/day';
import { phrase } from 'framework/core/phrase';
import { createStyles } from 'framework/ui-kit/styles';
import { View } from 'react-native';
import { isPlanned, orderTypeName } from '../orderTexts';
import type { PurchaseOrderRecord } from '../purchaseOrderTypes';

/** What an order is, and whose. */
export const OrderInfo = ({ order }: { order: PurchaseOrderRecord }) => (
  <>
    <RecordSection
      label="订单信息"
      rows={[
        { label: '订单编号：', value: order.orderSerial },
        { label: 'SAP编号：', value: order.sapOrderSerial || '-' },
        { label: '订单类型：', value: orderTypeName(order) },
        isPlanned(order) && { label: '计划月份：', value: order.planName },
        { label: '产  品  组：', value: order.prodTeam },
        { label: '下  单  人：', value: order.operator },
        { label: '下单时间：', value: momentOf(order.createdAt) },
      ]}
    />
    <RecordSection
      label="经销商信息"
      rows={[
        { label: '经销商名称：', value: order.buyName },
        { label: '经销商编码：', value: order.purchaserCode },
      ]}
    >
      <Fact
        label="经 营  区 域："
        extra={
          <View style={styles.areas}>
            {order.dealerBusinessAreaList.map(({ businessTypeName, provincialAreaName }) => {
              // The joined text serves as label and key at once, so a tag keeps its identity when
              // the list is reordered.
              const area = phrase`${businessTypeName}：${provincialAreaName}`;
              return (
                <Tag key={area} color="blue">
                  {area}
                </Tag>
              );
            })}
          </View>
        }
      />
    </RecordSection>
  </>
);

/**
 * Many areas wrap onto further rows beside the label, because the box may shrink and its tags may
 * wrap; `flex-end` keeps them to the right.
 */
const styles = createStyles({
  areas: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 6 },
});
