import { Tag } from 'app/components/record/Tag';
import { View } from 'react-native';

interface PartTagsProps {
  planIn: boolean;
  planOut: boolean;
  /** "Y" for goods that are checked off against the plan. */
  isAccess?: string;
}

/** Marks goods that are ordered within the plan, and beyond it. */
export const PartTags = ({ planIn, planOut, isAccess }: PartTagsProps) => (
  <View style={{ flexDirection: 'row', gap: 6 }}>
    {planIn && <Tag color="yellow">内</Tag>}
    {planOut && <Tag color="red">外</Tag>}
    {planIn && isAccess === 'Y' && <Tag color="blue">核</Tag>}
  </View>
);
