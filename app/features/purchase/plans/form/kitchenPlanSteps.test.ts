/*
 * Checks what `withdrawalOf` makes of a work item, above all for missing or unusable `actionURL`
 * texts.
 */
import { expect, it } from 'vitest';
import type { WorkItem } from '../../approvalService';
import { withdrawalOf } from './kitchenPlanSteps';

const task: WorkItem = {
  activityInstID: 1,
  businessId: 2,
  processDefName: 'plan',
  processInstID: 3,
  processInstName: '计划变更',
  workItemID: 4,
  workItemName: '发起变更申请',
};
/**
 * The two ids appear under their new spelling; the old keys must be gone.
 */
const sent = {
  activityInstID: 1,
  businessId: 2,
  processDefName: 'plan',
  processInstName: '计划变更',
  workItemName: '发起变更申请',
  initiateNode: true,
  processInstId: 3,
  workItemId: 4,
};

it.each<[string, string | undefined, object]>([
  ['an address', '{"actionUrl":"/a","url":"/u","more":1}', { actionUrl: '/a', url: '/u' }],
  ['no address', undefined, {}],
  ['an address that is none', 'null', {}],
  ['a broken address', '{', {}],
])('takes back a change whose step has %s', (_, actionURL, address) => {
  // The JSON round trip compares what would go over the wire, where undefined fields vanish.
  expect(JSON.parse(JSON.stringify(withdrawalOf({ ...task, actionURL })))).toEqual({ ...sent, ...address });
});
