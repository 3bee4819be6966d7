/*
 * Keeps the state of a new order, or of a draft that is edited again, and draws its form. The head
 * (type, plan, groups, receiver) and the goods are held apart, yet a choice in the head often
 * clears, replaces or unprices the goods. Types and plans are loaded through `load`, where only
 * the latest choice may change anything; while it runs, adding goods and submitting do nothing.
 * Picked goods come back through `getItem`, and both ways of saving go through `submit`.
 */
import { Divider } from 'app/components/Divider';
import { CheckedPart } from 'app/components/form/CheckedPart';
import { ChecksRow } from 'app/components/form/ChecksRow';
import { ChoiceRow } from 'app/components/form/ChoiceRow';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { PickRow } from 'app/components/form/PickRow';
import { RowText } from 'app/components/form/RowText';
import { showFormError } from 'app/components/form/showFormError';
import { useSave } from 'app/components/form/useSave';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { SectionCard } from 'app/components/record/SectionCard';
import { router } from 'app/router/router';
import { hasId } from 'framework/core/ids';
import { phrase } from 'framework/core/phrase';
import { useForm } from 'framework/ui-kit/Form';
import { Toast } from 'framework/ui-kit/Toast';
import { useRef, useState } from 'react';
import { mergeLines, type OrderLine, withoutPrice } from '../../lines/purchaseLine';
import type { Tenant } from '../../tenant';
import { DeliveryCustomer } from '../parts/DeliveryCustomer';
import type { PurchaseOrderRecord } from '../purchaseOrderTypes';
import { OrderEditor } from './OrderEditor';
import { loadPlan, loadType, newOrderPayload, type OrderHead } from './orderHead';
import { goesByExpress, type OrderType, shipmentTypes } from './orderTypes';
import type { PlanOption } from './planOptions';
import { saveOrder } from './sendOrder';
import { useOrderLines } from './useOrderLines';

/** Where options share a label, their codes tell them apart. */
const toldApart = <Option extends { label: string }>(
  options: readonly Option[],
  codeOf: (option: Option) => string,
) =>
  options.map((option) => {
    // An option is told from itself by identity, not by label. Two plans labelled "A" with the
    // serials S1 and S2 become "A(S1)" and "A(S2)", while a label that occurs once keeps its
    // option untouched.
    const isAlone = options.every((other) => other === option || other.label !== option.label);
    return isAlone ? option : { ...option, label: phrase`${option.label}(${codeOf(option)})` };
  });

interface OrderStart {
  /**
   * Taken from `loadType` itself, so that the two types can't drift apart.
   */
  rule: Parameters<typeof loadType>[2];
  head: OrderHead;
  lines: readonly OrderLine[];
  /** The draft that is saved again. */
  draft?: PurchaseOrderRecord;
}

/** What is still to be chosen before goods are, as far as the form shows it. */
function missingChoice({ type, option, teams, teamIds }: OrderHead) {
  // The order of the questions matters: the type tells whether a plan is needed at all, so it is
  // asked for first. Undefined means that nothing is lacking.
  if (!type) return '请先选择订单类型';
  if (type.hasPlan && !option) return '请先选择计划';
  // Differs from having ticked none: the form hides the row of groups when there are none, so
  // asking the user to tick one would lead nowhere.
  if (!teams.length) return '没有可选的产品组';
  return teamIds.length ? undefined : '请先选择产品组';
}

/** Goods of this group come from a range of their own. */
const INTEGRATED = { name: '集成产品', type: 4 };

/** Draws up a purchase order: what kind it is, under which plan, for which groups, where to, and the goods. */
export function NewOrderForm({ tenant, start }: { tenant: Tenant; start: OrderStart }) {
  const { rule, draft } = start;
  const { company } = tenant;
  // The settings go with the account, and another one may be entered meanwhile.
  const [{ saleTypes }] = useState(tenant.config.getState);
  // `start` is only the first value; from here on the form's own state counts, and a later `start`
  // does not reset the head.
  const [head, setHead] = useState(start.head);
  // Builds on the newest head instead of the one that was rendered, because `load` calls it after
  // waiting, when other fields may have changed.
  const change = (part: Partial<OrderHead>) => setHead((now) => ({ ...now, ...part }));
  const goods = useOrderLines(start);
  const [loading, setLoading] = useState(false);
  const form = useForm();
  // Made once, so every submit of this form, as a draft or for approval, goes through the same
  // `send`.
  const [send] = useState(() => saveOrder(tenant));
  const { save, isSaving } = useSave(() => router.pop());
  const { type, option, receiver, teams, teamIds } = head;

  // The number of the latest choice. It is a ref because a `load` that started in an earlier
  // render has to see the present number after its wait.
  const last = useRef(0);
  /** Of several choices that are on their way the last one counts. */
  const load = async (
    choices: () => Promise<Partial<OrderHead>>,
    linesThen: (held: readonly OrderLine[], loaded: Partial<OrderHead>) => readonly OrderLine[],
  ) => {
    last.current += 1;
    const mine = last.current;
    setLoading(true);
    try {
      // If this fails, head and goods stay as they were, and the mark is still taken away below.
      const loaded = await choices();
      // Comes before both changes, so that an outdated answer touches neither the head nor the
      // goods. When choice 1 answers after choice 2 was made, `mine` is 1 and `last.current` is 2,
      // and the answer is dropped.
      if (mine !== last.current) return;
      change(loaded);
      goods.change((held) => linesThen(held, loaded));
    } finally {
      // An outdated load must not take the mark away while a newer one is still running, as the
      // form would then accept goods and submits too early.
      if (mine === last.current) setLoading(false);
    }
  };

  /** The goods stay when what is chosen is chosen again; another choice that is on its way counts no more. */
  const keep = () => {
    // Makes the load on its way outdated. That load will then no longer clear the mark itself, so
    // it has to be done here.
    last.current += 1;
    setLoading(false);
  };
  const chooseType = (chosen: OrderType) => {
    if (chosen.value === type?.value) return keep();
    // Another type empties the goods, except in a new order of a tenant with `forCustomers`: there
    // they stay and only lose their prices, which are asked for by order type.
    return load(
      () => loadType(tenant, chosen, rule, draft?.receiverCode),
      (held) => (tenant.forCustomers && !draft ? held.map(withoutPrice) : []),
    );
  };
  const choosePlan = (chosen: PlanOption) => {
    if (chosen.value === option?.value) return keep();
    // The plan's lines replace whatever was held. Take lines with 0 and 5 pieces: a plan for goods
    // within it alone brings just the 5, one that also allows goods beyond it brings both, and one
    // without `planIn` brings none.
    return load(
      () => loadPlan(tenant, chosen),
      (_held, { option: plan }) =>
        plan?.planIn ? plan.lines.filter(({ quantity }) => plan.planOut || quantity > 0) : [],
    );
  };
  const tick = (ids: number[]) => {
    change({ teamIds: ids });
    // Lines go by the groups that were just unticked, not by those that are still ticked. Going
    // from 3 and 5 to 5 drops the lines of group 3, but a line of group 9, which was never ticked,
    // stays.
    const dropped = teamIds.filter((id) => !hasId(ids, id));
    goods.change((held) => held.filter(({ productTeamId }) => !hasId(dropped, productTeamId)));
  };

  // Merges into the lines held at the moment the picker hands back, not those it was opened with.
  const getItem = (picked: OrderLine[]) => goods.change((held) => mergeLines(held, picked));
  const addGoods = () => {
    // What there is to add is about to change.
    if (loading) return;
    // Without type, plan and groups the goods can't be narrowed down, so the first gap is named
    // and no picker opens.
    const missing = missingChoice(head);
    if (missing) return Toast.info(missing);
    const { lines } = goods;
    // An order that may not go beyond its plan chooses from the plan's lines alone; all others go
    // to the catalogue.
    if (option?.planIn && !option.planOut)
      return router.push(tenant.routes.planLines, { planLines: option.lines, lines, getItem });
    // The group has to be both on offer and ticked. It is known by its name, since no fixed id is
    // at hand.
    const isIntegrated = teams.some(({ id, name }) => hasId(teamIds, id) && name === INTEGRATED.name);
    // `planLines` has to be undefined without a plan to draw on: the picker takes its mere
    // presence, even as an empty list, as leave to order within the plan. An `orderType` of 30
    // makes it search the goods that are sold off.
    router.push(tenant.routes.orderGoods, {
      teamIds,
      lines,
      getItem,
      orderType: type?.value,
      type: tenant.forCustomers && !draft && isIntegrated ? INTEGRATED.type : undefined,
      planLines: option?.planIn ? option.lines : undefined,
    });
  };

  const submit = (check: boolean) => {
    // What the user has chosen last is on its way.
    if (loading) return;
    // The form's own fields are checked first, and the choices in the head only once those pass.
    form.validateFields((errors) => {
      if (errors) return showFormError(errors);
      // Where there are no groups the form shows none to tick.
      const missing = missingChoice(head);
      if (missing) return Toast.info(missing);
      // A draft passes the same checks as an order sent for approval; `check` only makes a
      // difference to the payload and the message.
      const order = newOrderPayload(head, goods.lines, tenant, { saleTypes, check, draft });
      save(() => send(order), check ? '成功提交审核' : '保存草稿成功');
    });
  };

  // `priceHead` is a function that gives either the head for asking prices or, as long as type or
  // receiver is lacking, a text that says so. `held` lists the choices of the head that the editor
  // is to know about, apart from the goods.
  return (
    <>
      <OrderEditor
        tenant={tenant}
        form={form}
        held={[type, option?.value, teamIds, receiver, head.shipmentType, head.customer]}
        goods={goods}
        priceHead={() =>
          type && receiver
            ? {
                companyCode: company.outId ?? '',
                companyId: company.dealerId ?? 0,
                orderType: type.value,
                receiverCode: receiver.shiptoCode,
                subType: '',
              }
            : '还没有选择送达方'
        }
        show={{ planIn: !!option?.planIn, planOut: !!option?.planOut }}
        onAdd={addGoods}
        onSubmit={() => submit(true)}
        onDraft={() => submit(false)}
        isSaving={isSaving}
        header={
          <>
            <SectionCard label="基本信息">
              <FloatingLabelInput
                holderText="经销商名称"
                missing={!company.dealerName && '请输入经销商名称'}
                customContent={
                  <RowText>{`${company.dealerName ?? ''}${company.outId ? `(${company.outId})` : ''}`}</RowText>
                }
              />
              <Divider />
              <ChoiceRow
                label="订单类型"
                options={tenant.orderTypes}
                value={type?.value}
                missing={!type && '请选择订单类型'}
                onChange={(value) => {
                  // The row reports just the value, while `loadType` needs the whole type; a value
                  // that matches none changes nothing.
                  const chosen = tenant.orderTypes.find((one) => one.value === value);
                  if (chosen) chooseType(chosen);
                }}
              />
              {type?.hasPlan && (
                <>
                  <Divider />
                  <PickRow
                    label="选择计划"
                    title="选择计划"
                    hint="请选择对应的计划"
                    options={toldApart(head.options, ({ plan }) => plan.serial)}
                    value={option?.value}
                    missing={!option && '请选择一个计划'}
                    onChange={choosePlan}
                  />
                </>
              )}
              {teams.length > 0 && (
                <>
                  <Divider />
                  <ChecksRow
                    label="产品组"
                    options={teams}
                    checked={teamIds}
                    missing={!teamIds.length && '请选择至少一个产品组'}
                    onChange={tick}
                  />
                </>
              )}
              <Divider />
              <PickRow
                label="送达方"
                title="选择送达方"
                hint="请选择对应的送达方"
                options={toldApart(
                  head.receivers.map(({ shiptoCode, shiptoName }) => ({
                    value: shiptoCode,
                    label: shiptoName,
                  })),
                  ({ value }) => value,
                )}
                value={receiver?.shiptoCode}
                missing={!receiver && '请选择送达方'}
                onPress={type ? undefined : () => Toast.info('请先选择订单类型')}
                onChange={({ value }) => {
                  // The options carry only code and label, so the full receiver is looked up by
                  // its code. Choosing the same one again leaves the prices alone.
                  change({ receiver: head.receivers.find(({ shiptoCode }) => shiptoCode === value) });
                  // Prices depend on where the goods go.
                  if (value !== receiver?.shiptoCode) goods.change((held) => held.map(withoutPrice));
                }}
              />
              {tenant.forCustomers && (
                <>
                  <Divider />
                  <ChoiceRow
                    label="发货方式"
                    missing={false}
                    options={shipmentTypes}
                    value={head.shipmentType}
                    onChange={(shipmentType) => change({ shipmentType })}
                  />
                </>
              )}
            </SectionCard>
            {tenant.forCustomers && goesByExpress(head) && (
              <CheckedPart problem={!head.customer.receiverName && '请填写送货信息'} isCard>
                <DeliveryCustomer customer={head.customer} onChange={(customer) => change({ customer })} />
              </CheckedPart>
            )}
          </>
        }
      />
      <LoadingMark visible={loading} />
    </>
  );
}
