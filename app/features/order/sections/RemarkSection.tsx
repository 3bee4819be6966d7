/*
 * Shows the remark of an order as selectable text under a label that the caller may replace, and
 * marks it when a comparison finds it changed.
 */
import { RecordSection } from 'app/components/record/RecordSection';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text } from 'react-native';
import { type RecordProps, readRecord } from '../compare';

export function RemarkSection({ label = '备注', ...record }: RecordProps & { label?: string }) {
  const { shown, changed } = readRecord(record);
  // An empty or missing remark on the shown side gives no section, in a comparison too.
  if (!shown.remark) return null;
  return (
    <RecordSection label={label} changed={changed('remark')}>
      <Text style={styles.remark} selectable>
        {shown.remark}
      </Text>
    </RecordSection>
  );
}

const styles = createStyles({
  remark: {
    minHeight: 60,
    padding: theme.padding,
    fontSize: 14,
    lineHeight: 20,
    color: theme.color_text_primary,
  },
});
