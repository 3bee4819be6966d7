/*
 * Turns a potential customer into a list card with a title, the follow and approval states, a dial
 * button in the corner and a grid of facts. Codes go through option lists or status lookups,
 * moments are formatted, and the packed demand categories are unpacked before their names are
 * joined. The caller supplies the genders and decides with mayDial whether a call is offered; the
 * number must also pass canDial.
 */
import { ListCard } from 'app/components/lists/ListCard';
import type { Tag } from 'app/components/pickers/TagSheet';
import { CodeText } from 'app/components/record/codes';
import { Fact } from 'app/components/record/Fact';
import { FactGrid } from 'app/components/record/FactGrid';
import { canDial } from 'app/components/record/PhoneLink';
import { dayOf, momentOf } from 'framework/core/day';
import { unpacked } from 'framework/core/unpacked';
import type { Option } from 'framework/ui-kit/option';
import { labelOf } from 'framework/ui-kit/option';
import { approval } from '../../approval';
import { channels } from '../../codes';
import { DialButton } from '../../parts/DialButton';
import { homeFacts, person } from '../../resourceFacts';
import type { PotentialCustomer } from '../../resourceTypes';
import { followStatus } from '../customerStatus';

interface CustomerCardProps {
  customer: PotentialCustomer;
  genders: readonly Option[];
  onPress?: () => void;
  /** Offers to call the customer. */
  mayDial: boolean;
}

export function CustomerCard({ customer, genders, onPress, mayDial }: CustomerCardProps) {
  // A missing bornDate drops its fact from the grid, whereas a missing clerk or moment is shown as
  // a dash.
  const { mobile, sex, bornDate, channel, serial } = customer;
  // The empty array is the fallback, so the length test below can hide the needs line. Tags named
  // A and B are shown as "A B".
  const needs = unpacked<Tag[]>(customer.demandCategory, []);
  return (
    <ListCard
      title={person(customer)}
      extra={
        <>
          <CodeText of={followStatus(customer.followStatus)} />
          <CodeText of={approval(customer.auditStatus)} />
        </>
      }
      corner={mayDial && canDial(mobile) && <DialButton number={mobile} />}
      onPress={onPress}
    >
      {needs.length > 0 && (
        <Fact look="line" label="产品需求:">
          {needs.map((need) => need.name).join(' ')}
        </Fact>
      )}
      <FactGrid
        quiet
        facts={[
          { label: '性别:', value: labelOf(genders, sex) },
          { label: '客户来源:', value: labelOf(channels, channel) ?? '-' },
          !!bornDate && { label: '出生日期:', value: dayOf(bornDate) },
          ...homeFacts(customer),
          { label: '店员:', value: serial?.clerkName || '-' },
          { label: '创建时间:', value: momentOf(customer.createdAt) ?? '-' },
          { label: '最后一次修改时间:', value: momentOf(customer.updatedAt) ?? '-' },
        ]}
      />
    </ListCard>
  );
}
