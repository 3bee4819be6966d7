/*
 * Fetches the categories that belong to the opened store's business category and offers them in a
 * tag row. When the request fails, a field with the same label takes the row's place, and a tap on
 * it asks again.
 */
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { RowText } from 'app/components/form/RowText';
import { TagRow } from 'app/components/form/TagRow';
import { useRecord } from 'app/components/record/useRecord';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { dispatch } from 'app/state/model';
import type { ComponentProps } from 'react';
import { item } from '../item';

/** A form row with categories of the goods that the store sells. */
export function CategoryRow(row: Omit<ComponentProps<typeof TagRow>, 'data'>) {
  const { store } = useOpenedStore();
  const { record, failed, reload } = useRecord(() =>
    dispatch(item.getItemCategoryByOp(store.businessCategory)),
  );
  // Until the categories arrive, the value that the form already holds serves as the data.
  if (!failed) return <TagRow {...row} data={record ?? row.value} />;
  return (
    <FloatingLabelInput
      holderText={row.label}
      missing={row.missing}
      customContent={<RowText isHint>加载失败，点击重试</RowText>}
      customTrigger={reload}
    />
  );
}
