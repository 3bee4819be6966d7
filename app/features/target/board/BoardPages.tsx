import { Carousel } from 'framework/ui-kit/Carousel';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';
import { StatTable } from '../parts/StatTable';
import type { BoardRecord } from './board';
import { boardRows, leadBoard, salesBoard } from './boardRows';

const leadColumns = [
  { head: '名称', width: 1.3 },
  { head: '数量', width: 1 },
  { head: '占比', width: 1 },
];
const salesColumns = [
  { head: '名称', width: 1.35 },
  { head: '业绩\n(单位：万元)', width: 1.25 },
  { head: '订单数量', width: 0.95 },
  { head: '客单值\n(单位：元)', width: 1.2 },
  { head: '占比', width: 0.85 },
];

/** What the pages show: the store's figures, or one clerk's. */
function figuresOf(record: BoardRecord, userId?: number) {
  if (record.of === 'store')
    return {
      leads: record.leads,
      sales: record.sales,
      titles: ['意向客户-总体情况', '意向客户-主动引流明细', '总体销售情况', '主动营销销售明细'],
    };
  const leads = record.leads.find((clerk) => clerk.userId === userId) ?? record.leads[0];
  const sales = record.sales.find((clerk) => clerk.userId === userId);
  return {
    leads: leads ?? {},
    sales,
    titles: [
      ...['意向客户-总体情况', '意向客户-主动引流分布明细'].map((title) => `${leads?.name ?? ''}-${title}`),
      ...['总体销售情况', '主动营销销售情况明细'].map((title) => `${sales?.name ?? ''}-${title}`),
    ],
  };
}

/** Two pages to swipe: the potential customers, and the sales. */
export function BoardPages({ record, userId }: { record: BoardRecord; userId?: number }) {
  const { leads, sales, titles } = figuresOf(record, userId);
  const [leadTotal = '', leadDetail = '', salesTotal = '', salesDetail = ''] = titles;
  return (
    <Carousel names={['意向客户', '销售']} style={styles.pages}>
      <Page record={record}>
        <StatTable title={leadTotal} columns={leadColumns} rows={boardRows(leadBoard, 'total', leads)} />
        <StatTable title={leadDetail} columns={leadColumns} rows={boardRows(leadBoard, 'detail', leads)} />
      </Page>
      <Page record={record}>
        {sales && (
          <>
            <StatTable
              title={salesTotal}
              columns={salesColumns}
              rows={boardRows(salesBoard, 'total', sales)}
            />
            <StatTable
              title={salesDetail}
              columns={salesColumns}
              rows={boardRows(salesBoard, 'detail', sales)}
            />
          </>
        )}
      </Page>
    </Carousel>
  );
}

/** Other figures are read from their top. */
function Page({ record, children }: { record: BoardRecord; children: ReactNode }) {
  const view = useRef<ScrollView>(null);
  useEffect(() => view.current?.scrollTo({ y: 0, animated: true }), [record]);
  return (
    <ScrollView ref={view} contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      {children}
    </ScrollView>
  );
}

const styles = createStyles({
  pages: { flex: 1 },
  page: { paddingHorizontal: theme.padding },
});
