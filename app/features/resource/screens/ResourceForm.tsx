/*
 * Shows one form for both adding and editing a channel resource, with its sections, labels and
 * messages taken from the form description it is given. When editing, the record is first loaded
 * afresh, and the fields mount with what came back. Typed texts live in the form, while photos,
 * contacts and other picks live in the choices state; submitting merges the two into one draft.
 * The draft goes through a sender that is kept for the whole mount, and a successful save leaves
 * the page.
 */
import { DashSection } from 'app/components/DashSection';
import { amongNew, sendOnce } from 'app/components/form/sendOnce';
import { showFormError } from 'app/components/form/showFormError';
import { useSave } from 'app/components/form/useSave';
import { EditorFrame } from 'app/components/page/EditorFrame';
import { EditorPage } from 'app/components/page/EditorPage';
import { FormContent } from 'app/components/page/FormPage';
import { PhotoCard } from 'app/components/photos/PhotoCard';
import { SectionCard } from 'app/components/record/SectionCard';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { useForm } from 'framework/ui-kit/Form';
import { useState } from 'react';
import type { ResourceForm as Kind } from '../formSchema';
import { ContactCard } from '../parts/ContactCard';
import { FormRows, photosIn } from '../parts/FormRows';
import { useTakenWarning } from '../parts/useTakenWarning';
import { type Choices, choicesIn, draftOf, textsIn } from '../resourceDraft';
import type { Resource, ResourceDraft } from '../resourceService';
import { isAlike, resources } from '../resources';
import type { ResourceEditParams } from '../routes';

interface ResourceFormProps {
  kind: { form: Kind; edits: boolean };
  params: Partial<ResourceEditParams>;
}

/**
 * Sends a draft through sendOnce, giving it three ways to reach the server: a first save, a search
 * for resources like the draft, with isAlike to compare them, and a change of a record that is
 * already there. The kind number is bound here, so the callers pass just the draft.
 */
const sender = ({ kind }: Kind, opened?: Resource) =>
  sendOnce({
    opened,
    send: (draft: ResourceDraft) => dispatch(resources.save({ kind, draft })),
    ...amongNew(
      (draft: ResourceDraft) => dispatch(resources.findLike({ kind, draft, userId: opened?.userId })),
      isAlike,
    ),
    // The id of the record to be changed is spread last, so it wins over the draft's own id, which
    // is undefined for a new resource.
    change: ({ id }, draft) => dispatch(resources.save({ kind, draft: { ...draft, id } })),
  });

/** Takes down a channel resource, or changes one. */
export default function ResourceForm({ kind: { form, edits }, params: { data } }: ResourceFormProps) {
  const { may, storeId } = useOpenedStore();
  const page = {
    title: `${edits ? '编辑' : '新增'}${form.label}`,
    refusal: !may('channel_resources_create') && '您没有编辑渠道资源的权限',
  };
  // Loading needs both the edit flag and a record to start from; without either the fields mount
  // at once with no resource.
  if (!(edits && data))
    return (
      <EditorFrame {...page}>
        <Fields kind={form} />
      </EditorFrame>
    );
  // The fields mount inside the render function, after loading, because their states read the
  // resource in initializers that run a single time. The opened store's id steps in where the
  // listed record carries none.
  return (
    // Colleagues may have changed it since the list was loaded.
    <EditorPage
      {...page}
      load={() => dispatch(resources.findAgain({ ...data, storeId: data.storeId ?? storeId }))}
    >
      {(resource) => <Fields kind={form} resource={resource} />}
    </EditorPage>
  );
}

function Fields({ kind, resource }: { kind: Kind; resource?: Resource }) {
  const edits = !!resource;
  // These are the texts the form opened with; later typing does not change them, which lets them
  // serve as the base of the draft and as the record's own key below.
  const [texts] = useState(() => textsIn(kind, resource));
  const [choices, setChoices] = useState(() => choicesIn(kind, resource));
  // Merges into the latest state, not the rendered one, so two changes made before the next render
  // both survive.
  const change = (changes: Partial<Choices>) => setChoices((now) => ({ ...now, ...changes }));
  const { contacts } = choices;
  const form = useForm();
  const entered = useOpenedStore();
  // A loaded resource keeps its own store; the opened store is used for a new one or for one
  // without a store id.
  const storeId = resource?.storeId ?? entered.storeId;
  const [send] = useState(() => sender(kind, resource));
  const { save, isSaving } = useSave(() => router.pop());

  // For a new resource own is undefined; for an opened one it is the key text it came with, or an
  // empty text if it had none. Edited records prefer the edit wording of the warning where the
  // kind has one.
  const lookUp = useTakenWarning({
    own: resource && (texts[kind.key] ?? ''),
    isTaken: (key) => dispatch(resources.isTaken({ kind: kind.kind, key })),
    warning: (edits && kind.takenOnEdit) || kind.taken,
    isSaving,
  });

  const submit = () =>
    form.validateFields((errors, typed) => {
      if (errors) return showFormError(errors);
      // Typed values win over the opening texts, and a field the form does not report keeps its
      // opening text. If the texts hold a name and a phone and just the phone was typed, the old
      // name is still sent.
      const draft = { id: resource?.id, storeId, ...draftOf(kind, choices, { ...texts, ...typed }) };
      save(() => send(draft), edits ? '修改成功！' : '新建成功！');
    });

  // Contacts are keyed by a number of their own, not by place, so removing one leaves the others'
  // keys alone. A new contact takes the last key plus one: after keys 0 and 2 comes 3, and an
  // empty list starts at 0. Removal is offered while more than one contact is left.
  return (
    <FormContent form={form} onSave={submit} isSaving={isSaving} held={choices}>
      {kind.sections.map((section) =>
        'photos' in section ? (
          <PhotoCard
            key={section.label}
            label={section.label}
            missing={section.missing}
            {...photosIn(section.photos, choices, change)}
          />
        ) : (
          <SectionCard key={section.label} label={section.label}>
            <FormRows
              rows={section.rows}
              edits={edits}
              texts={texts}
              choices={choices}
              onChange={change}
              lookUp={{ name: kind.key, ask: lookUp }}
            />
          </SectionCard>
        ),
      )}
      {kind.hasContacts && (
        <>
          {contacts.map((contact, place) => (
            <ContactCard
              key={contact.key}
              contact={contact}
              place={place}
              onRemove={
                contacts.length > 1
                  ? () => change({ contacts: contacts.filter(({ key }) => key !== contact.key) })
                  : undefined
              }
            />
          ))}
          <DashSection
            title="增加联系人信息"
            onPress={() => change({ contacts: [...contacts, { key: (contacts.at(-1)?.key ?? -1) + 1 }] })}
          />
        </>
      )}
    </FormContent>
  );
}
