import type { Act } from 'app/components/page/useAct';
import { useGenders } from 'app/features/config/useGenders';
import { router } from 'app/router/router';
import type { Entry } from 'app/router/screen';
import { dispatch, useModel } from 'app/state/model';
import { Toast } from 'framework/ui-kit/Toast';
import { useCallback } from 'react';
import type { Assignment } from '../../book';
import { BookPage } from '../../parts/BookPage';
import type { PotentialCustomer } from '../../resourceTypes';
import type { CustomerListParams } from '../../routes';
import { GIVEN_UP } from '../customerStatus';
import { customerChoice, customerList, customers, searchFields } from '../customers';
import { CustomerCard } from '../parts/CustomerCard';
import { CustomerHeader } from '../parts/CustomerHeader';
import { MonthFilter } from '../parts/MonthFilter';

const listFor = ({ fromOrder }: CustomerListParams) => (fromOrder ? customerChoice : customerList);

export const onEnter = ({ params, opened }: Entry<CustomerListParams>) => listFor(params).onEnter({ opened });

const assign = {
  what: '意向客户',
  send: (assignment: Assignment) => dispatch(customers.assign(assignment)),
};

/** The store's potential customers; an order takes one of them. */
export default function CustomerList({ params }: { params: CustomerListParams }) {
  const { fromOrder, onSelected } = params;
  const list = listFor(params);
  const filters = useModel(list, ({ choice }) => choice.filters);
  const genders = useGenders();
  const field = searchFields.find(({ value }) => value in filters) ?? searchFields[0];
  const searchBy = ({ value }: typeof field, text: string) => {
    const { [field.value]: _, ...others } = filters;
    return { filters: { ...others, [value]: text } };
  };

  const renderCustomer = useCallback(
    (customer: PotentialCustomer, act: Act | undefined) => {
      const take = () => {
        if (customer.followStatus === GIVEN_UP) return Toast.info('不能选择无效的客户');
        onSelected?.(customer);
        router.pop();
      };
      const open = () => router.push('PotentialCustomerDetail', { item: customer });
      return (
        <CustomerCard
          customer={customer}
          genders={genders}
          onPress={fromOrder ? take : open}
          mayDial={!fromOrder && !!act}
        />
      );
    },
    [genders, fromOrder, onSelected],
  );
  return (
    <BookPage
      list={list}
      renderRow={renderCustomer}
      header={
        <CustomerHeader
          field={field}
          text={String(filters[field.value] ?? '')}
          // Another field begins without a text; the rows stay until something is searched for or filtered.
          onField={(other) => dispatch(list.setChoice(searchBy(other, '')))}
          onSearch={(text) => dispatch(list.choose(searchBy(field, text))).catch(() => {})}
        />
      }
      filters={
        <MonthFilter
          value={filters.createdAtStart as string | undefined}
          onChange={({ first, last }) =>
            dispatch(list.choose({ filters: { ...filters, createdAtStart: first, createdAtEnd: last } }))
          }
        />
      }
      assign={fromOrder ? undefined : assign}
    />
  );
}
