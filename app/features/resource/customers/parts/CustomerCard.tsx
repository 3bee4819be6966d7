import { ListCard } from 'app/components/lists/ListCard';
import type { Tag } from 'app/components/pickers/TagSheet';
import { CodeText } from 'app/components/record/codes';
import { FactGrid } from 'app/components/record/FactGrid';
import { canDial, dial } from 'app/components/record/PhoneLink';
import { type Gender, genderName } from 'app/features/config/useGenders';
import { dayOf, momentOf } from 'framework/core/day';
import { unpacked } from 'framework/core/unpacked';
import { Button } from 'framework/ui-kit/Button';
import { approval } from '../../approval';
import { channels, labelOf } from '../../codes';
import { homeFacts } from '../../resourceFacts';
import type { PotentialCustomer } from '../../resourceTypes';
import { followStatus } from '../customerStatus';

interface CustomerCardProps {
  customer: PotentialCustomer;
  genders: readonly Gender[];
  onPress?: () => void;
  /** Offers to call the customer. */
  mayDial: boolean;
}

export function CustomerCard({ customer, genders, onPress, mayDial }: CustomerCardProps) {
  const { name, mobile, sex, bornDate, channel, serial } = customer;
  const needs = unpacked<Tag[]>(customer.demandCategory, []);
  return (
    <ListCard
      title={name}
      extra={
        <>
          <CodeText of={followStatus(customer.followStatus)} />
          <CodeText of={approval(customer.auditStatus)} />
        </>
      }
      onPress={onPress}
      footer={
        mayDial &&
        canDial(mobile) && (
          <Button type="default" size="small" onPress={() => dial(mobile)}>
            拨打
          </Button>
        )
      }
    >
      <FactGrid
        facts={[
          { label: '性别:', value: genderName(genders, sex) },
          { label: '手机/微信号:', value: mobile || '-' },
          { label: '客户来源:', value: labelOf(channels, channel) ?? '-' },
          !!bornDate && { label: '出生日期:', value: dayOf(bornDate) },
          ...homeFacts(customer),
          needs.length > 0 && {
            label: '产品需求:',
            value: needs.map((need) => need.name).join(' '),
            wide: true,
          },
          { label: '店员:', value: serial?.clerkName || '-', wide: true },
          { label: '创建时间:', value: momentOf(customer.createdAt), wide: true },
          { label: '最后一次修改时间:', value: momentOf(customer.updatedAt), wide: true },
        ]}
      />
    </ListCard>
  );
}
