/*
 * Loads one contract by its id and shows its status, its basic facts and, where it has product
 * groups, the tasks of one group at a time. `Tasks` keeps the chosen tab and splits that group's
 * months into quarters, and `Quarter` draws a bar for each month. Percentages are shares of the
 * whole contract's price and not of the group or quarter, so the bars of one group need not add up
 * to 100.
 */
import { wan } from 'app/components/formatMoney';
import { ScrollTabs } from 'app/components/lists/ScrollTabs';
import { DetailPage } from 'app/components/page/DetailPage';
import { RecordHeader } from 'app/components/record/RecordHeader';
import { RecordSection } from 'app/components/record/RecordSection';
import { useRecord } from 'app/components/record/useRecord';
import { dispatch } from 'app/state/model';
import type { Amount } from 'framework/core/decimal';
import { decimal } from 'framework/core/decimal';
import { ProgressBar } from 'framework/ui-kit/ProgressBar';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { type ContractQuarter, quartersOf } from '../contractQuarters';
import type { ContractRecord } from '../contractService';
import { contractDetail, contractStatus } from '../contracts';
import type { ContractRoutes } from '../routes';

/** A contract and what each product group is to buy in the months of its year. */
export default function ContractDetail({ params: { id } }: { params: ContractRoutes['ContractDetail'] }) {
  const record = useRecord(() => dispatch(contractDetail.getContractDetail(id)));
  return (
    <DetailPage title="合同详情" record={record}>
      {(contract) => {
        const { text, color } = contractStatus(contract.status);
        // The service puts a list here even when the backend sends null, so it can be mapped
        // without a check; an empty one leaves the tasks out.
        const groups = contract.extendDTOList;
        return (
          <>
            <RecordHeader rows={[{ label: '合同状态:', value: text, color }]} />
            <RecordSection
              label="基本信息"
              rows={[
                { label: '编号：', value: contract.contractCode },
                { label: '合同名称：', value: contract.name },
                { label: '经销商名称：', value: contract.supplierName },
                {
                  label: '产品组：',
                  value: groups.map(({ productGroupName }) => productGroupName).join('、'),
                },
                { label: '合同类型：', value: contract.typeName },
                { label: '生效年份：', value: contract.effectYear ? `${contract.effectYear}年` : '' },
                { label: '合同金额：', value: wan(contract.price) },
              ]}
            />
            {groups.length > 0 && <Tasks groups={groups} price={contract.price} />}
          </>
        );
      }}
    </DetailPage>
  );
}

interface TasksProps {
  groups: NonNullable<ContractRecord['extendDTOList']>;
  price: ContractRecord['price'];
}

function Tasks({ groups, price }: TasksProps) {
  // The tabs are built from `groups` in the same order, so the place of a tab is also the place of
  // its group.
  const [shown, setShown] = useState(0);
  return (
    <View style={styles.tasks}>
      <ScrollTabs
        tabs={groups.map(({ productGroupName }) => ({ title: productGroupName }))}
        onChange={setShown}
      />
      {quartersOf(groups[shown]?.monthTaskJson ?? '').map((quarter, place) => (
        <Quarter key={quarter.title} quarter={quarter} firstMonth={place * 3 + 1} price={price} />
      ))}
    </View>
  );
}

/** A whole percentage; none of a contract without an amount. */
const share = (part: number, price?: Amount | null) =>
  decimal(price).eq(0) ? 0 : decimal(part).times(100).div(decimal(price)).round().toNumber();

interface QuarterProps {
  quarter: ContractQuarter;
  /**
   * Counted from 1 through the year: the third quarter has place 2 and starts with 2 * 3 + 1 = 7,
   * which is July.
   */
  firstMonth: number;
  price: ContractRecord['price'];
}

/**
 * A quarter beyond the planned months has a total of 0 and shows its title line alone, with 0% and
 * no bars.
 */
const Quarter = ({ quarter: { title, total, months }, firstMonth, price }: QuarterProps) => (
  <View style={styles.quarter}>
    <Text style={styles.title}>{`${title} ${wan(total)} ${share(total, price)}%`}</Text>
    {months.map((amount, place) => {
      // Amount and price are both in units of 10,000 yuan, so they divide directly. Each share is
      // rounded by itself: three months of 20 out of 240 show 8% each, while their quarter of 60
      // shows 25% and not 24%.
      const percent = share(amount, price);
      // In a quarter that starts with month 4, place 1 gives 5月. The name occurs once in the
      // quarter, so it serves as the key and also tells a screen reader whose bar it is.
      const month = `${firstMonth + place}月`;
      return (
        <View key={month} style={styles.month}>
          <Text style={[styles.text, styles.name]}>{month}</Text>
          <ProgressBar percent={percent} style={styles.bar} accessibilityLabel={month} />
          <Text style={[styles.text, styles.percent]}>{`${percent}%`}</Text>
          <Text style={[styles.text, styles.amount]}>{wan(amount)}</Text>
        </View>
      );
    })}
  </View>
);

/**
 * Month, percentage and amount have fixed widths and the bar takes what is left, so the bars of
 * all rows start and end at the same place.
 */
const styles = createStyles({
  tasks: { marginBottom: 50, borderRadius: theme.radius, backgroundColor: theme.white },
  quarter: {
    gap: 8,
    padding: theme.padding,
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
  },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: theme.color_text_primary },
  month: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bar: { flex: 1 },
  text: { fontSize: 12, lineHeight: 18, color: theme.color_text_secondary },
  name: { width: 32 },
  percent: { width: 34, textAlign: 'right' },
  amount: { width: 76, textAlign: 'right', color: theme.color_text_primary },
});
