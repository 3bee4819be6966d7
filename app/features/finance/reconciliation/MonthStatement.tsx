/*
 * Lays out a notice, the dealer and month, and one card for each table in the order given. It
 * computes no amounts: callers bring finished tables, and the status row and the verdict lines
 * appear only if they are passed. Without tables an empty-page text stands in their place. The
 * only state is whether the notice is open.
 */
import { EmptyPage } from 'app/components/page/EmptyPage';
import type { CodeDesc } from 'app/components/record/codes';
import { RecordSection } from 'app/components/record/RecordSection';
import { IconButton } from 'framework/ui-kit/IconButton';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { lastDayOf, monthOf, type StatementTable, type TableName } from './statement';
import { TableCard } from './TableCard';

interface StatementProps {
  /**
   * Only the two fields that are read, so a DebtCheck and a DebtCheckLog both fit.
   */
  of: { companyName?: string; checkMonth?: string };
  status?: CodeDesc;
  tables: readonly StatementTable[];
  /** The last lines of a table: what the dealer says about it. */
  verdict?: (name: TableName) => ReactNode;
}

/** A month's statement: whose it is, and its tables. */
export const MonthStatement = ({
  of: { companyName, checkMonth },
  status,
  tables,
  verdict,
}: StatementProps) => (
  <>
    <Notice>温馨提示：正数代表欠柯洛货款，负数为柯洛预收货款。</Notice>
    <RecordSection
      label="基本信息"
      rows={[
        { label: '经销商: ', value: companyName },
        { label: '对帐月份: ', value: monthOf(checkMonth) },
        !!status && { label: '对帐状态: ', value: status.text, color: status.color },
      ]}
    />
    {!tables.length && <EmptyPage text="该月还没有帐务数据，暂时不能对帐" />}
    {tables.map((table) => (
      <TableCard key={table.name} table={table} endDate={lastDayOf(checkMonth)}>
        {verdict?.(table.name)}
      </TableCard>
    ))}
  </>
);

/**
 * Closing lasts while the statement is mounted; nothing is stored, so a new mount shows the notice
 * again.
 */
function Notice({ children }: { children: string }) {
  const [isOpen, setOpen] = useState(true);
  if (!isOpen) return null;
  return (
    <View style={styles.notice}>
      <Text style={styles.text}>{children}</Text>
      <IconButton
        icon="close"
        label="关闭提示"
        size={12}
        color={theme.red}
        onPress={() => setOpen(false)}
        style={styles.close}
      />
    </View>
  );
}

const styles = createStyles({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: theme.margin,
    paddingLeft: 8,
    borderRadius: theme.radius,
    backgroundColor: '#fdf1ef',
  },
  text: { flex: 1, fontSize: 12, lineHeight: 18, color: theme.red },
  close: { marginVertical: -4, marginHorizontal: -6 },
});
