import { SectionCard } from '../record/SectionCard';
import { TextArea } from './TextArea';

/** The field "remark" of the form around. */
export const RemarkCard = ({ label = '备注', remark }: { label?: string; remark?: string }) => (
  <SectionCard label={label}>
    <TextArea
      fieldProps={{ name: 'remark', initialValue: remark }}
      placeholder="备注信息(最多100个字)"
      maxLength={100}
    />
  </SectionCard>
);
