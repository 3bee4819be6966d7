import { FilterPick } from 'app/components/lists/FilterPick';
import { PickFilter } from 'app/components/lists/PickFilter';
import type { PageRecord } from 'app/components/record/useRecord';
import type { ComponentProps } from 'react';
import type { ClerkOption } from '../useClerkOptions';

interface ClerkFilterProps extends Omit<ComponentProps<typeof PickFilter<ClerkOption>>, 'label'> {
  /** Where the options come from. */
  clerks: PageRecord<ClerkOption[]>;
}

/** The clerk whose records a page shows. */
export const ClerkFilter = ({ clerks: { failed, reload }, ...filter }: ClerkFilterProps) =>
  failed ? (
    <FilterPick label="当前员工" value="加载失败，点击重试" onPress={reload} />
  ) : (
    <PickFilter {...filter} label="当前员工" />
  );
