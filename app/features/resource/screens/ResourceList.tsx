/*
 * Lists the channel resources with an audit status filter, and lets the page assign them to a
 * clerk. The filters and the kind are read from the list's model, and changes are dispatched back
 * to it. Tapping a card stores its resource in local state and opens one drawer that all the rows
 * share.
 */
import { PickFilter } from 'app/components/lists/PickFilter';
import type { Act } from 'app/components/page/useAct';
import { useGenders } from 'app/features/config/useGenders';
import { dispatch, useModel } from 'app/state/model';
import { useCallback, useState } from 'react';
import type { Assignment } from '../book';
import { BookPage } from '../parts/BookPage';
import { ResourceCard } from '../parts/ResourceCard';
import { ResourceDrawer } from '../parts/ResourceDrawer';
import type { Resource } from '../resourceService';
import { auditOptions, resources } from '../resources';

export const { onEnter } = resources;

/** Those who bring the store customers. */
export default function ResourceList() {
  const filters = useModel(resources, ({ choice }) => choice.filters);
  // Kind 2 stands in until the list has a query that names one; assignments below are sent with
  // the same number.
  const kind = useModel(resources, ({ query }) => query?.kind) ?? 2;
  const genders = useGenders();
  const [opened, setOpened] = useState<Resource>();
  // Kept apart from the chosen resource, so closing the drawer hides it without emptying what it
  // shows.
  const [isOpen, setIsOpen] = useState(false);
  // Depends on the genders alone, as state setters are stable; opening the drawer therefore hands
  // the page the same row renderer.
  const renderResource = useCallback(
    (resource: Resource, act: Act | undefined) => (
      <ResourceCard
        resource={resource}
        genders={genders}
        act={act}
        onOpen={(chosen) => {
          setOpened(chosen);
          setIsOpen(true);
        }}
      />
    ),
    [genders],
  );
  // Choosing a status spreads the current filters first, so the other filters stay as they were.
  return (
    <BookPage
      list={resources}
      renderRow={renderResource}
      filters={
        <PickFilter
          label="审批状态"
          title="请选择审批状态"
          options={auditOptions}
          value={filters.auditStatus}
          onChange={(auditStatus) => dispatch(resources.choose({ filters: { ...filters, auditStatus } }))}
        />
      }
      assign={{
        what: '渠道资源',
        send: (assignment: Assignment) => dispatch(resources.assign({ kind, assignment })),
        byTab: true,
      }}
    >
      <ResourceDrawer visible={isOpen} resource={opened} onClose={() => setIsOpen(false)} />
    </BookPage>
  );
}
