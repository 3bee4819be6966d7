/*
 * Offers a choice of clerk for filtering a page's records. If the clerks couldn't be loaded, the
 * same place shows a retry row that calls reload.
 */
import { FilterPick } from 'app/components/lists/FilterPick';
import { PickFilter } from 'app/components/lists/PickFilter';
import type { PageRecord } from 'app/components/record/useRecord';
import type { Option } from 'framework/ui-kit/option';
import type { ComponentProps } from 'react';

/**
 * The label is left out because both forms set it themselves.
 */
interface ClerkFilterProps extends Omit<ComponentProps<typeof PickFilter<Option<number | ''>>>, 'label'> {
  /** Where the options come from. */
  clerks: PageRecord<Option<number | ''>[]>;
}

/** The clerk whose records a page shows. */
export const ClerkFilter = ({ clerks: { failed, reload }, ...filter }: ClerkFilterProps) =>
  failed ? (
    <FilterPick label="当前员工" value="加载失败，点击重试" onPress={reload} />
  ) : (
    <PickFilter {...filter} label="当前员工" />
  );
