/*
 * Presets the card for multi-line text with a fixed field name, a cap of 100 characters and a hint
 * that states the same cap.
 */
import type { Rule } from 'framework/ui-kit/Form';
import { TextCard } from './TextCard';

interface RemarkCardProps {
  label?: string;
  remark?: string;
  rules?: Rule[];
}

/** The field "remark" of the form around. */
export const RemarkCard = ({ label = '备注', remark, rules }: RemarkCardProps) => (
  <TextCard
    label={label}
    fieldProps={{ name: 'remark', initialValue: remark, rules }}
    placeholder="备注信息(最多100个字)"
    maxLength={100}
  />
);
