/*
 * Lists what the store has filed for the activity named in the route params. The params are first
 * turned into the activity that commonRecords holds, and the list's queries then read its id from
 * there. As that held activity is shared state, it is checked again whenever the user returns to
 * the screen.
 */
import { useReturn } from 'app/components/page/useReturn';
import { PhotoStrip } from 'app/components/photos/PhotoStrip';
import { router } from 'app/router/router';
import type { Entry } from 'app/router/screen';
import { dispatch } from 'app/state/model';
import { dayOf } from 'framework/core/day';
import { screenCopyOf, thumbnailOf } from 'framework/core/formatCdn';
import { isSameId } from 'framework/core/ids';
import { photosIn } from 'framework/core/unpacked';
import type { Activity, CommonRecord } from '../collectionService';
import { RecordListPage } from '../parts/RecordListPage';
import { commonRecords } from '../records';
import type { CollectionRoutes } from '../routes';

type Params = CollectionRoutes['DataCollectionCommonList'];

/**
 * Number() lets a status that arrives as text pass the strict comparisons in isOpen and isOpenFor.
 * A missing status becomes NaN, which equals nothing, so the activity then counts as closed.
 * Without an activityId the held activity is cleared and the list stays empty.
 */
const hold = ({ activityId, title, status, activityStart, activityEnd }: Params) =>
  dispatch(
    commonRecords.activity.hold(
      activityId
        ? {
            id: activityId,
            title,
            activityType: 1,
            status: Number(status),
            activityStart: Number(activityStart),
            activityEnd: Number(activityEnd),
          }
        : undefined,
    ),
  );

/**
 * The activity must be held before the list is entered, because the query takes its activityId
 * from the held one.
 */
export function onEnter({ params, opened }: Entry<Params>) {
  hold(params);
  commonRecords.onEnter({ opened });
}

/** A photo in the size of the strip, and in that of the screen. */
const sized = ({ url }: { url: string }) => ({
  thumbnail: thumbnailOf(url),
  url: screenCopyOf(url),
});

/**
 * Facts that don't apply become false in place of a row. With just one of name and mobile, the
 * filter keeps the slash from showing beside a gap.
 */
const card = (record: CommonRecord, activity: Activity | undefined) => {
  const { name, mobile, createdBy, createdAt, remark, scenePicJson } = record;
  const photos = photosIn(scenePicJson);
  return {
    title: activity?.title ?? '',
    facts: [
      !!(name || mobile) && {
        label: '联系人：',
        value: [name, mobile].filter(Boolean).join(' / '),
        wide: true,
      },
      { label: '收集人：', value: createdBy },
      { label: '收集时间：', value: dayOf(createdAt) ?? '--' },
      !!remark && { label: '备注：', value: remark, wide: true },
    ],
    more: photos.length > 0 && <PhotoStrip photos={photos.map(sized)} />,
  };
};

/** What the store has filed for an activity. */
export default function CommonRecordList({ params }: { params: Params }) {
  // A notification may have shown another activity meanwhile.
  useReturn(() => {
    // Entering again is needed only if the held activity has changed; it holds this screen's
    // activity once more and then enters the list.
    if (!isSameId(commonRecords.activity.getState().held?.id, params.activityId))
      onEnter({ params, opened: false });
  });
  return (
    <RecordListPage
      title="常规资料收集列表"
      records={commonRecords}
      openForm={(form) => router.push('DataCollectionCommonDetailCreate', form)}
      card={card}
    />
  );
}
