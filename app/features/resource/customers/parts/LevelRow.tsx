/*
 * Offers customerLevels as a choice row with an explanation of the levels as its extra; value,
 * missing and onChange pass straight through, so the caller keeps the answer and judges whether it
 * is missing.
 */
import { ChoiceRow } from 'app/components/form/ChoiceRow';
import type { Problem } from 'framework/ui-kit/Form';
import { Help } from '../../parts/Help';
import { customerLevels } from '../customerForm';

const meanings = [
  '准客户：对匹配信用度高，由明确购买意向；',
  '潜在客户：品牌意识未行程，还处于观望态度；',
  '边缘客户：需求不急，还需要做意向挖掘；',
].join('\n');

interface LevelRowProps {
  value: string | undefined;
  missing: Problem;
  onChange: (level: string) => void;
}

/** How likely the customer buys, and what the answers mean. */
export const LevelRow = (props: LevelRowProps) => (
  <ChoiceRow {...props} label="意向客户类别" options={customerLevels} extra={<Help text={meanings} />} />
);
