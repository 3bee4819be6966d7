/*
 * Lays out the emergency contact's name, phone number and relation in one card. The two texts are
 * form fields, known by their names and checked by their rules, and `person` gives only their
 * initial values. The relation is outside the form: the parent holds it and passes it in.
 */
import { Divider } from 'app/components/Divider';
import { ChoiceRow } from 'app/components/form/ChoiceRow';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { SectionCard } from 'app/components/record/SectionCard';
import type { PersonProfile } from 'app/features/user/userService';
import type { Option } from 'framework/ui-kit/option';
import { nameRules } from './person';

/**
 * The keys match the `name` of the two inputs below, so a change to one has to be made in both.
 */
export interface ContactValues {
  emergencyContact: string;
  emergencyContactMobile: string;
}

/**
 * Accepts 11 digits without a dash, or a code of 3 or 4 digits, a dash and 6 to 8 digits. The
 * longest is 4 + 1 + 8 = 13 characters, the limit of the input.
 */
const phoneRules = [{ pattern: /^(\d{3,4}-\d{6,8}|\d{11})$/, message: '联系方式格式错误' }];

interface ContactFieldsProps {
  /** What the fields start with. */
  person: PersonProfile;
  relations: readonly Option<string>[];
  relation?: string;
  /**
   * The choice shows once the parent passes the new `relation` back.
   */
  onRelation: (relation: string) => void;
}

/** Whom to call in an emergency. */
export const ContactFields = ({ person, relations, relation, onRelation }: ContactFieldsProps) => (
  <SectionCard label="紧急联系人">
    <FloatingLabelInput
      holderText="姓名"
      maxLength={20}
      fieldProps={{
        name: 'emergencyContact',
        rules: nameRules(),
        initialValue: person.emergencyContact,
      }}
    />
    <Divider />
    <FloatingLabelInput
      holderText="联系方式"
      // A landline's number with its code and the dash.
      maxLength={13}
      type="phone"
      fieldProps={{
        name: 'emergencyContactMobile',
        rules: phoneRules,
        initialValue: person.emergencyContactMobile,
      }}
    />
    <Divider />
    <ChoiceRow label="关系" options={relations} value={String(relation)} onChange={onRelation} />
  </SectionCard>
);
