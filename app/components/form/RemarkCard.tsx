import type { Rule } from 'framework/ui-kit/Form';
import { SectionCard } from '../record/SectionCard';
import { TextArea } from './TextArea';

interface RemarkCardProps {
  label?: string;
  remark?: string;
  rules?: Rule[];
}

/** The field "remark" of the form around. */
export const RemarkCard = ({ label = '备注', remark, rules }: RemarkCardProps) => (
  <SectionCard label={label}>
    <TextArea
      fieldProps={{ name: 'remark', initialValue: remark, rules }}
      placeholder="备注信息(最多100个字)"
      maxLength={100}
    />
  </SectionCard>
);
