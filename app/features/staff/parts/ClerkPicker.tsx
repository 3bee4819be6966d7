/*
 * Lets the user choose one or several of a store's active clerks and saves the choice. Choice
 * loads them for the opened store, and Clerks mounts once they are there, holds the marks and
 * sends them. The caller supplies the texts and the request itself through send, so the page knows
 * nothing of what the choice is for. A successful save pops the page.
 */
import { useHeldGuard } from 'app/components/form/useLeaveGuard';
import { useSave } from 'app/components/form/useSave';
import { FootBar } from 'app/components/page/DetailPage';
import { EditorFrame } from 'app/components/page/EditorFrame';
import { EmptyPage } from 'app/components/page/EmptyPage';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { PageContainer } from 'app/components/page/PageContainer';
import { RecordBody } from 'app/components/page/RecordBody';
import { useRecord } from 'app/components/record/useRecord';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { hasId, isSameId, toggledId } from 'framework/core/ids';
import { Button } from 'framework/ui-kit/Button';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { Toast } from 'framework/ui-kit/Toast';
import { useState } from 'react';
import { staff } from '../staff';
import type { StoreClerk } from '../staffService';
import { ClerkChoices } from './ClerkChoices';

interface ChoiceProps {
  /** Any number of clerks can be chosen, or one. */
  role: 'checkbox' | 'radio';
  /** The ids of those who are chosen already. */
  start?: readonly number[];
  /** The id of somebody who can't be chosen. */
  without?: number;
  emptyText: string;
  /** What the user reads who chose nobody; without it nothing can be saved until then. */
  missing?: string;
  savingText: string;
  /**
   * Gets the offered clerks as well, so that a caller can also tell who was not chosen.
   */
  send: (chosen: readonly StoreClerk[], offered: readonly StoreClerk[]) => Promise<unknown>;
  done: (chosen: readonly StoreClerk[]) => string;
}

interface ClerkPickerProps extends ChoiceProps {
  title: string;
}

/** A page that chooses among those who work in the store. */
export const ClerkPicker = ({ title, ...choice }: ClerkPickerProps) => (
  <EditorFrame title={title}>
    <Choice {...choice} />
  </EditorFrame>
);

function Choice(props: ChoiceProps) {
  const { storeId } = useOpenedStore();
  const record = useRecord(() => dispatch(staff.getActiveStaff({ storeId })));
  return <RecordBody of={record}>{(clerks) => <Clerks clerks={clerks} {...props} />}</RecordBody>;
}

function Clerks({ clerks, role, start = [], without, ...texts }: ChoiceProps & { clerks: StoreClerk[] }) {
  const { emptyText, missing, savingText, send, done } = texts;
  // "start" counts at the first drawing and is ignored afterwards, so a later change of it doesn't
  // undo the user's marks.
  const [marked, setMarked] = useState(start);
  const { save, isSaving } = useSave(() => router.pop());
  // Sorted so that the order of ticking makes no difference: 7 then 3 and 3 then 7 both give [3,
  // 7]. The copy is needed because sort would change the state's array in place.
  useHeldGuard([...marked].sort(), isSaving);
  const offered = clerks.filter(({ id }) => !isSameId(id, without));
  // Taken from the offered clerks, so a marked id that isn't among them, such as the one in
  // "without", is never sent.
  const chosen = offered.filter(({ id }) => hasId(marked, id));
  // With radio the pressed id replaces the others, and a second press keeps it. With checkbox a
  // second press takes it off.
  const press = ({ id }: StoreClerk) => setMarked((now) => (role === 'radio' ? [id] : toggledId(now, id)));

  const submit = () => {
    // Reached with nobody chosen just when there is a text for it, as the button is disabled
    // otherwise.
    if (!chosen.length && missing) return Toast.info(missing);
    save(() => send(chosen, offered), done(chosen));
  };

  // Also the case when the sole clerk is the one left out.
  if (!offered.length)
    return (
      <PageContainer>
        <EmptyPage text={emptyText} />
      </PageContainer>
    );
  return (
    <>
      <ScrollView>
        <ClerkChoices clerks={offered} isChosen={({ id }) => hasId(marked, id)} onPress={press} role={role} />
      </ScrollView>
      <FootBar>
        <Button onPress={submit} disabled={isSaving || (!chosen.length && !missing)} style={{ flex: 1 }}>
          保存
        </Button>
      </FootBar>
      <LoadingMark visible={isSaving} text={savingText} />
    </>
  );
}
