/*
 * Shows an order's photos in a strip, with a changed mark for the whole list.
 */
import { PhotoStrip } from 'app/components/photos/PhotoStrip';
import { RecordSection } from 'app/components/record/RecordSection';
import { type RecordProps, readRecord } from './compare';

/** The order's photos. */
export function AttachmentSection(record: RecordProps) {
  const { shown, changed } = readRecord(record);
  // A missing list counts as an empty one, and without photos the section is left out altogether.
  const photos = shown.attachmentList ?? [];
  if (!photos.length) return null;
  return (
    <RecordSection label="附件" changed={changed('attachmentList')}>
      <PhotoStrip photos={photos} label="附件" />
    </RecordSection>
  );
}
