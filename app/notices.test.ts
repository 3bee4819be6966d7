/*
 * Checks how the data of a notification turns into the parameters of a screen. Each row names a
 * screen, gives the data and states the outcome, which `read` fetches from the real `notices`
 * table. An object is what the screen would get; a text is the name of the record that was
 * missing.
 */
import { expect, test } from 'vitest';
import { notices } from './notices';
import type { Extra, MissingRecord } from './router/noticeParams';

/**
 * Folds both outcomes into one value, so that a row can expect either: the parameters, or the
 * `what` of the failure that the reader threw.
 */
const read = (url: keyof typeof notices, extra: Extra) => {
  try {
    return notices[url]?.(extra);
  } catch (failure) {
    return (failure as MissingRecord).what;
  }
};

/**
 * `planIn` leads to the process name 计划内, and the two ids are passed on under other names with
 * their types kept, 71 as a number and '72' as a text.
 */
const step = { processId: 71, workId: '72', planIn: true, planOut: false };
const task = { workItemID: 73, workItemName: '发起变更申请' };
/**
 * Malformed on purpose: `items` is no list and becomes an empty one, the null in `acts` is
 * dropped, and the absent `opportunityCategories` is filled in as empty.
 */
const lead = { id: 11, name: '王芳', items: 'x', acts: [null, { groupItems: [] }] };

test.each<[keyof typeof notices, Extra, unknown]>([
  ['ModifyPurchaseOrder', { orderSerial: 'CG1', action: 'change' }, { orderSerial: 'CG1' }],
  [
    'ModifyPurchaseOrder',
    { orderSerial: 'CG1', action: 'change', otherParam: step },
    { orderSerial: 'CG1', processInstId: 71, workItemId: '72', processName: '计划内' },
  ],
  ['ChangePurChaseOrder', { orderSerial: 'CG1', action: 'change' }, '审批流程'],
  ['QXModifyPurchaseOrder', { orderSerial: 'CG1', isReject: false, task }, { orderSerial: 'CG1' }],
  [
    'QXModifyPurchaseOrder',
    { orderSerial: 'CG1', isReject: true, task },
    { orderSerial: 'CG1', workItem: task },
  ],
  ['PlanDetail', { plan: { id: 5 }, item: [], processLogs: [] }, { id: 5 }],
  ['CreatePlan', { planDetail: { plan: { id: 5 }, item: [] }, isFromPlanDetail: true }, { id: 5 }],
  ['CreatePlan', { planDetail: 'x', isFromPlanDetail: true }, '计划'],
  ['CreatePlan', {}, { id: undefined }],
  ['CampaignDetail', { data: { activityId: 61 } }, { activityId: 61 }],
  ['OpportunityShareUser', { oppoIds: '11,12' }, { oppoIds: ['11', '12'], shareUserList: [] }],
  ['OpportunityCreate', { opportunity: {} }, undefined],
  [
    'OpportunityDetail',
    { opportunity: lead },
    { opportunity: { ...lead, items: [], acts: [{ groupItems: [] }], opportunityCategories: [] } },
  ],
  ['OpportunityDetail', { opportunity: '王芳' }, '商机'],
  // A form that opened without the record's answers would save it without them.
  ['StoreInspectionCreate', { activityId: 1, id: 2, item: { id: 2, extraJson: {} } }, '记录'],
])('a notification opens %s with %j', (url, extra, params) => expect(read(url, extra)).toEqual(params));
