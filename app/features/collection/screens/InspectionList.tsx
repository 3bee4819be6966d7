/*
 * Lists the store's inspections and opens one for reading or for correction; the facts on each
 * card come from its packed answers.
 */
import { router } from 'app/router/router';
import type { InspectionRecord } from '../collectionService';
import { answersOf, cardFacts } from '../inspection';
import { RecordListPage } from '../parts/RecordListPage';
import { inspections } from '../records';

/**
 * Entering needs no params here, since the list finds its own activity with the first page.
 */
export const { onEnter } = inspections;

const card = (inspection: InspectionRecord) => ({
  title: inspection.name,
  facts: cardFacts(answersOf(inspection.extraJson)),
});

/** How the store was found at its inspections. */
export default function InspectionList() {
  // A record opens only when an activity is at hand, because the detail page needs its id to load
  // the record again. The row goes along so that it can show at once.
  return (
    <RecordListPage
      title="终端检查资料收集列表"
      records={inspections}
      openForm={(form) => router.push('StoreInspectionCreate', form)}
      openRecord={(item, activity) =>
        activity &&
        router.push('StoreInspectionDetail', {
          id: item.id,
          activityId: activity.id,
          title: activity.title ?? activity.activityTitle,
          item,
        })
      }
      card={card}
    />
  );
}
