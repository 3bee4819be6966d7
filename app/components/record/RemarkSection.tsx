/*
 * Puts a remark into a titled card as free text instead of a row with a label, so it gets the
 * card's full width and can be selected. A missing or empty remark draws no card, and then its
 * operations don't show either.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { RecordSection } from './RecordSection';

interface RemarkSectionProps extends Pick<ComponentProps<typeof RecordSection>, 'operations'> {
  label?: string;
  remark?: string | null;
  /**
   * Marks the title only; the remark keeps its colour.
   */
  changed?: boolean;
}

/** What was remarked about a record; nothing where that is nothing. */
export const RemarkSection = ({ label = '备注', remark, changed, operations }: RemarkSectionProps) =>
  remark ? (
    <RecordSection label={label} changed={changed} operations={operations}>
      <Text style={styles.remark} selectable>
        {remark}
      </Text>
    </RecordSection>
  ) : null;

const styles = createStyles({
  remark: {
    minHeight: 60,
    padding: theme.padding,
    fontSize: 14,
    lineHeight: 20,
    color: theme.color_text_primary,
  },
});
