/*
 * Turns the numeric and text codes of orders, stock, installation and work orders into Chinese
 * texts, mostly with a colour. Statuses go through codeTable, while payment and delivery types use
 * a small local lookup that gives bare text. Each table has its own code space, so a code must be
 * looked up in the table of its own field.
 */
import { type Code, type CodeDesc, codeTable } from 'app/components/record/codes';
import { theme } from 'framework/ui-kit/theme';

const green = theme.green;
const gold = theme.brown;
const brown = '#A52A2A';
const red = theme.red;

export const paymentTypeAll = 1;
export const paymentTypePart = 2;
export const deliverGetBySelf = 1;
export const deliverGetBySubscribe = 2;

/**
 * Number() makes 1 and "1" find the same name. Null becomes 0 and undefined becomes NaN; neither
 * is a key in the two tables below, so they give null, as does an unlisted 3.
 */
const nameOf = (names: Record<number, string>) => (type: Code) => names[Number(type)] ?? null;

export const getPayMentDescription = nameOf({ [paymentTypeAll]: '全款', [paymentTypePart]: '预付款' });
export const getDeliverDescription = nameOf({ [deliverGetBySelf]: '自提', [deliverGetBySubscribe]: '预约' });

/**
 * The same three codes are keys of the table below and have to stay in step with it.
 */
export const orderStatus = { open: 1, closed: -2, cancelled: -17 } as const;

/**
 * Negative codes need the computed form, since -2 cannot be written as a bare property name; the
 * key becomes the string "-2".
 */
export const getOrderStatusDesc = codeTable({
  1: { text: '待发货', color: green },
  10: { text: '部分发货', color: gold },
  11: { text: '全部发货', color: gold },
  16: { text: '已出库', color: gold },
  110: { text: '已发货', color: brown },
  [-2]: { text: '已关闭', color: brown },
  [-17]: { text: '已取消', color: theme.gray },
});

/** Until a part of the order has left the warehouse. */
export const stockNotOut = 18;

/**
 * Code 16 reads 全部出库 here but 已出库 in the order table above, so the two cannot stand in for each
 * other.
 */
export const getOrderStkStatusDesc = codeTable({
  18: { text: '待出库', color: green },
  17: { text: '部分出库', color: gold },
  16: { text: '全部出库', color: gold },
  160: { text: '已出库', color: brown },
});

/**
 * Zero is a real status here, so a caller must not treat it as a missing code.
 */
export const getOrderInstallStatusDesc = codeTable({
  0: { text: '未报装', color: green },
  1: { text: '部分报装', color: gold },
  2: { text: '全部报装', color: gold },
});

/** A service order that was cancelled has a reason. */
export const serviceCancelled = 'E0009';

export const getWorkOrderStatusDesc = codeTable({
  E0001: { text: '创建', color: green },
  E0002: { text: '工单提交', color: green },
  E0003: { text: '派工接收', color: green },
  E0004: { text: '二次派工', color: green },
  E0005: { text: '任务接收', color: green },
  E0007: { text: '任务拒绝', color: red },
  E0008: { text: '跟进中', color: green },
  E0009: { text: '服务取消', color: red },
  E0010: { text: '服务完成', color: green },
  E0011: { text: '驳回处理', color: red },
  E0018: { text: '回访驳回', color: red },
  E0019: { text: '回访完成', color: green },
  E0020: { text: '待复核', color: green },
  E0021: { text: '已超期', color: green },
  E0022: { text: '终止服务', color: red },
  E0023: { text: '结束', color: green },
  E0024: { text: '条码异常', color: red },
});

/** How the hand-over of a work order to the after-sale system stands. */
export const getAfterSaleOrderStatusDesc = codeTable({
  0: { text: '创建中', color: green },
  1: { text: '创建成功', color: green },
  2: { text: '创建失败', color: red },
  3: { text: '修改中', color: green },
  4: { text: '修改成功', color: green },
  5: { text: '修改失败', color: red },
  6: { text: '重单', color: red },
});

/**
 * The leading zero belongs to the key: "01" and 1 are different properties.
 */
const cancelReason = codeTable({
  '01': { text: '用户取消' },
  '02': { text: '02' },
  '03': { text: '号码错误' },
  '04': { text: '联系不上' },
  '05': { text: '派错工单' },
  '06': { text: '其他原因' },
  '07': { text: '授权商结单' },
  '08': { text: '未购买' },
  '09': { text: '用户不装' },
});

/**
 * A null, undefined or empty code shows "--" without reaching the table.
 */
export const getWorkOrderCancelReasonDesc = (code: Code): CodeDesc =>
  code ? cancelReason(code) : { text: '--' };
