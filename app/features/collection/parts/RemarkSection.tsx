import { TextArea } from 'app/components/form/TextArea';
import { SectionCard } from 'app/components/record/SectionCard';

/** The form's field "remark". */
export const RemarkSection = ({ label = '备注', remark }: { label?: string; remark?: string }) => (
  <SectionCard label={label} showIcon>
    <TextArea
      fieldProps={{ name: 'remark', initialValue: remark }}
      placeholder="备注信息(最多100个字)"
      maxLength={100}
    />
  </SectionCard>
);
