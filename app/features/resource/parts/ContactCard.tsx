import { Divider } from 'app/components/Divider';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { SectionCard } from 'app/components/record/SectionCard';
import { Fragment } from 'react';
import { type ContactRow, contactField, contactFields } from '../resourceDraft';

interface ContactCardProps {
  contact: ContactRow;
  place: number;
  /** Missing for the last one that is left. */
  onRemove?: () => void;
}

/** Somebody to talk to, in a form. */
export const ContactCard = ({ contact, place, onRemove }: ContactCardProps) => (
  <SectionCard label={`联系方式-${place + 1}`} operations={onRemove && [{ text: '删除', onPress: onRemove }]}>
    {contactFields.map(({ name, label, maxLength, rules }, row) => (
      <Fragment key={name}>
        {row > 0 && <Divider />}
        <FloatingLabelInput
          holderText={label}
          maxLength={maxLength}
          type={name === 'mobile' ? 'number' : undefined}
          fieldProps={{
            name: contactField(name, contact),
            initialValue: contact[name],
            rules: rules.map((rule) => ({ ...rule, message: `联系人${place + 1}：${rule.message}` })),
          }}
        />
      </Fragment>
    ))}
  </SectionCard>
);
