/*
 * Offers the actions that the user's rights and the customer's two states allow: end the
 * following, add a follow-up, or approve. Each action sends its request first and then reports the
 * changed fields through onChange, so the parent's customer, and with it the set of buttons, moves
 * on without a reload. The running of an action and its success text are left to act.
 */
import { TextDialogButton } from 'app/components/form/TextDialogButton';
import { FootBar } from 'app/components/page/DetailPage';
import type { Act } from 'app/components/page/useAct';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { dispatch } from 'app/state/model';
import { Button } from 'framework/ui-kit/Button';
import { useState } from 'react';
import type { PotentialCustomer } from '../../resourceTypes';
import { createFollowing } from '../createFollowing';
import { FOLLOWED, GIVEN_UP, VALID } from '../customerStatus';
import { customers } from '../customers';

const LONGEST = 200;

interface CustomerFootProps {
  customer: PotentialCustomer;
  act: Act;
  /** Takes what a change that is done has made of the customer. */
  onChange: (changes: Partial<PotentialCustomer>) => void;
}

/** What the user can do about a potential customer now. */
export function CustomerFoot({ customer, act, onChange }: CustomerFootProps) {
  const { id, followStatus, auditStatus, serial } = customer;
  // Created once per mount, so repeated follow-ups go through the same sender, bound to the id of
  // the first render.
  const [sendFollow] = useState(() => createFollowing(id));
  const { may } = useOpenedStore();
  // The button that ends the following also tests for GIVEN_UP, since a customer given up may
  // still be followed again if his status passes this comparison.
  const mayFollow = may('follow_new_customer') && followStatus <= FOLLOWED;
  // Approving sets auditStatus from 0 to 1, so the button disappears with the next render.
  const mayApprove = may('audit_smart_store') && auditStatus === 0;
  if (!mayFollow && !mayApprove) return null;

  const endFollowing = (text: string) => ({
    send: async () => {
      await dispatch(customers.endFollowing({ id, text }));
      // Runs after the awaited request, so a request that throws leaves the customer unchanged.
      // Spreading serial keeps its other fields, such as the clerk's name.
      onChange({ followStatus: GIVEN_UP, serial: { ...serial, stopFollowReason: text } });
    },
    done: '操作成功',
  });
  const follow = (text: string) => ({
    send: async () => {
      await sendFollow(text);
      onChange({ followStatus: FOLLOWED });
    },
    done: '成功添加跟进内容',
    settles: true,
  });
  const approve = () =>
    act({
      send: async () => {
        await dispatch(customers.approve(id));
        onChange({ auditStatus: 1, followStatus: VALID });
      },
      done: '审批成功',
    });

  return (
    <FootBar>
      {mayFollow && followStatus !== GIVEN_UP && (
        <TextDialogButton
          title="结束跟进"
          hint="请填写结束跟进的原因(最多200个字)"
          maxLength={LONGEST}
          isOptional
          act={act}
          action={endFollowing}
        >
          结束跟进
        </TextDialogButton>
      )}
      {mayFollow && (
        <TextDialogButton
          title="本次跟进内容"
          hint="请填写本次跟进的内容(最多200个字)"
          maxLength={LONGEST}
          isOptional
          act={act}
          action={follow}
        >
          跟进客户
        </TextDialogButton>
      )}
      {mayApprove && (
        <Button size="small" onPress={approve}>
          审批
        </Button>
      )}
    </FootBar>
  );
}
