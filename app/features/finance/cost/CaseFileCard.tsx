/*
 * Shows one case file as a card that can be ticked, with its closing balance in the foot and its
 * costs on demand. The tick belongs to the parent: a press reports the file through onToggle, and
 * the checked prop comes back. Whether the costs are unfolded is the card's own state, so cards
 * open and close independently.
 */
import { yuan } from 'app/components/formatMoney';
import { ListCard } from 'app/components/lists/ListCard';
import { Fact } from 'app/components/record/Fact';
import { FactGrid } from 'app/components/record/FactGrid';
import { dayOf } from 'framework/core/day';
import { Button } from 'framework/ui-kit/Button';
import { CheckedButton } from 'framework/ui-kit/CheckedButton';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { memo, useState } from 'react';
import { Text, View } from 'react-native';
import { costItems } from './caseFile';
import type { CaseFile, CostItem } from './costService';

/**
 * The card is memoized and skips a render while all of these props stay the same. A new file
 * object or a new onToggle on each render of the parent would undo that.
 */
interface CaseFileCardProps {
  file: CaseFile;
  checked: boolean;
  /** The application can't draw on it. */
  disabled: boolean;
  /**
   * Gets the file itself, so one function can serve all the cards of a list and need not be
   * created for each.
   */
  onToggle: (file: CaseFile) => void;
}

/** A case file to be ticked, with what its balance is made of. */
export const CaseFileCard = memo(function CaseFileCard({
  file,
  checked,
  disabled,
  onToggle,
}: CaseFileCardProps) {
  const [isOpen, setOpen] = useState(false);
  // The keys of costItems set the order, and costs that are zero, null or absent drop out. With
  // costKa 0, costCx 12 and costGg null, only 促销返利 is listed. A negative cost stays, since it is
  // truthy.
  const costs = (Object.keys(costItems) as CostItem[]).filter((item) => file[item]);
  return (
    <ListCard
      title={`内部订单号：${file.order || '--'}`}
      before={<CheckedButton checked={checked} disable={disabled} />}
      dim={disabled}
      checked={checked}
      disabled={disabled}
      onPress={() => onToggle(file)}
      footer={
        <View style={styles.foot}>
          <Text style={styles.balance}>
            期末余额：<Text style={styles.sum}>{yuan(file.sum)}</Text>
          </Text>
          <Button size="small" type="ghost" onPress={() => setOpen(!isOpen)}>
            {`${isOpen ? '收起' : '查看'}费用详情`}
          </Button>
        </View>
      }
    >
      <FactGrid
        dim={disabled}
        facts={[
          { label: '客户：', value: `${file.name || '--'}(${file.companyCode || '--'})`, wide: true },
          { label: '结案文件：', value: file.remark, wide: true },
          { label: '订单类型：', value: file.orderType },
          { label: '结案日期：', value: dayOf(file.endat) ?? '--' },
          { label: '外部订单号：', value: file.outOrder, wide: true },
        ]}
      />
      {isOpen && (
        <View style={styles.costs}>
          {costs.map((item) => (
            <Fact key={item} look="small" label={costItems[item]}>
              {yuan(file[item])}
            </Fact>
          ))}
        </View>
      )}
    </ListCard>
  );
});

const styles = createStyles({
  foot: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  balance: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
  sum: { color: theme.brown },
  costs: {
    gap: 4,
    padding: 8,
    borderRadius: theme.radius,
    backgroundColor: theme.fill_field,
  },
});
