import { DashSection } from 'app/components/DashSection';
import { createOnce } from 'app/components/form/createOnce';
import { showFormError } from 'app/components/form/showFormError';
import { useSave } from 'app/components/form/useSave';
import { FormPage } from 'app/components/page/FormPage';
import { SectionCard } from 'app/components/record/SectionCard';
import { currentStoreId, hasStoreKey } from 'app/features/home/storeDetail';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { useForm } from 'framework/ui-kit/Form';
import { Toast } from 'framework/ui-kit/Toast';
import { useState } from 'react';
import type { ResourceForm as Kind } from '../formSchema';
import { ContactCard } from '../parts/ContactCard';
import { FormRows } from '../parts/FormRows';
import { useTakenWarning } from '../parts/useTakenWarning';
import { type Choices, choicesIn, draftOf, refusalOf, textsIn } from '../resourceDraft';
import type { ResourceDraft } from '../resourceService';
import { resources } from '../resources';
import type { ResourceEditParams } from '../routes';

interface ResourceFormProps {
  kind: { form: Kind; edits: boolean };
  params: Partial<ResourceEditParams>;
}

const sendOnce = ({ kind }: Kind) =>
  createOnce(
    (draft: ResourceDraft) => dispatch(resources.find({ kind, draft })),
    (draft: ResourceDraft) => dispatch(resources.save({ kind, draft })),
  );

/** Takes down a channel resource, or changes one. */
export default function ResourceForm({ kind: { form: kind, edits }, params }: ResourceFormProps) {
  const [resource] = useState(edits ? params.data : undefined);
  const [texts] = useState(() => textsIn(kind, resource));
  const [choices, setChoices] = useState(() => choicesIn(kind, resource));
  const change = (changes: Partial<Choices>) => setChoices((now) => ({ ...now, ...changes }));
  const { contacts } = choices;
  const form = useForm();
  const [storeId] = useState(currentStoreId);
  const [send] = useState(() => sendOnce(kind));
  const { save, isSaving } = useSave(() => router.pop());

  const lookUp = useTakenWarning({
    own: resource && texts[kind.key],
    isTaken: (key) => dispatch(resources.isTaken({ kind: kind.kind, key })),
    warning: (edits && kind.takenOnEdit) || kind.taken,
    isSaving,
  });

  const submit = () =>
    form.validateFields((errors, typed) => {
      if (errors) return showFormError(errors);
      const refusal = refusalOf(kind, choices, typed, !edits);
      if (refusal) return Toast.info(refusal);
      const draft = { id: resource?.id, storeId, ...draftOf(kind, choices, typed) };
      save(() => send(draft), edits ? '修改成功！' : '新建成功！');
    });

  return (
    <FormPage
      title={`${edits ? '编辑' : '新增'}${kind.label}`}
      refusal={!hasStoreKey('channel_resources_create') && '您没有编辑渠道资源的权限'}
      form={form}
      onSave={submit}
      isSaving={isSaving}
    >
      {kind.sections.map(({ label, rows }) => (
        <SectionCard key={label} label={label}>
          <FormRows
            rows={rows}
            edits={edits}
            texts={texts}
            choices={choices}
            onChange={change}
            lookUp={{ name: kind.key, ask: lookUp }}
          />
        </SectionCard>
      ))}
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
    </FormPage>
  );
}
