import type { Region } from 'app/features/config/configCenterService';
import { mobile, required } from 'app/features/config/personRules';
import { isoOf } from 'framework/core/day';
import { photosIn } from 'framework/core/unpacked';
import type { UploadedPhoto } from 'framework/core/upload';
import type { ResourceForm, Row } from './formSchema';
import { addressIn, packedAddress } from './packed';
import type { Resource, ResourceDraft } from './resourceService';
import type { ContractInfo, OldCustomer, ResourceKind, ResourceKinds } from './resourceTypes';

/** A person's rows in the form, which go by `key` however the people move. */
export type ContactRow = ContractInfo & { key: number };

/** What the form holds besides its texts. */
export interface Choices {
  /** By the names of their rows. What the user doesn't touch stays as it came. */
  values: Readonly<Record<string, number | string | null | undefined>>;
  photos: readonly UploadedPhoto[];
  region: Region;
  contacts: readonly ContactRow[];
  /** What an old customer has bought. The form shows a part of it, and sends the rest back as it was. */
  bought?: OldCustomer['customerOrderInfoDto'];
}

export type Texts = Readonly<Record<string, string | null | undefined>>;

/** Where each kind holds its photos. */
const photosOf: { [Kind in ResourceKind]: (resource: ResourceKinds[Kind]) => string | undefined } = {
  1: ({ customerOrderInfoDto }) => customerOrderInfoDto?.attachmentList,
  2: ({ companyDoorPictures }) => companyDoorPictures,
  3: ({ storeDoorPictures }) => storeDoorPictures,
  4: ({ serial }) => serial?.images,
};

/** The record with what stands deeper in it at its top. */
const flat = (resource: Resource): Record<string, unknown> => {
  if (resource.kind !== 1) return { ...resource };
  const { customerOrderInfoDto, address } = resource;
  return { ...resource, amount: customerOrderInfoDto?.amount, address: addressIn(address).address };
};

const rowsOf = ({ sections }: ResourceForm): readonly Row[] =>
  sections.flatMap((section) => ('rows' in section ? section.rows : []));

/** A number that is 0 was never asked for. */
function textIn(value: unknown, isCount?: boolean): string | null | undefined {
  if (value === null || value === undefined) return value;
  return isCount && Number(value) === 0 ? '' : String(value);
}

/** The texts that a form begins with. */
export function textsIn(form: ResourceForm, resource?: Resource): Texts {
  const record = resource ? flat(resource) : {};
  return Object.fromEntries(
    rowsOf(form).flatMap((row) => {
      if (row.row !== 'text') return [];
      return [[row.name, textIn(record[row.name], row.isCount)]];
    }),
  );
}

function valueIn(row: Row, value: unknown) {
  if (row.row === 'yesNo') return value as number | null | undefined;
  if (value === null || value === '') return undefined;
  if (row.row === 'pick') return row.options.find((option) => String(option.value) === String(value))?.value;
  return value as number | string | undefined;
}

/** What a form begins with besides its texts. */
export function choicesIn(form: ResourceForm, resource?: Resource): Choices {
  const nobody = form.hasContacts ? [{ key: 0 }] : [];
  if (!resource) return { values: form.start, photos: [], region: {}, contacts: nobody };
  const record = flat(resource);
  const values = rowsOf(form).flatMap((row) =>
    'name' in row && row.row !== 'text' ? [[row.name, valueIn(row, record[row.name])]] : [],
  );
  const contacts = resource.kind === 1 ? undefined : resource.contractInfoDtoList;
  return {
    values: Object.fromEntries(values),
    photos: photosIn(photosOf[form.kind](resource as never)),
    region: resource.kind === 1 ? addressIn(resource.address) : {},
    contacts: contacts?.map((contact, key) => ({ ...contact, key })) ?? nobody,
    bought: resource.kind === 1 ? resource.customerOrderInfoDto : undefined,
  };
}

export const contactFields = [
  { name: 'name', label: '姓名', maxLength: 50, rules: [required('请输入联系人姓名')] },
  { name: 'post', label: '职务', maxLength: 50, rules: [required('请输入联系人职务')] },
  { name: 'mobile', label: '电话', maxLength: 11, rules: [required('请输入联系人电话'), mobile.plainRule] },
] as const;

export const contactField = (name: string, { key }: ContactRow) => `${name}-${key}`;

/** People whom the form doesn't show stay as they were. */
const contactsOf = ({ hasContacts }: ResourceForm, { contacts }: Choices, texts: Texts): ContractInfo[] =>
  contacts.map(({ key, ...contact }) => ({
    ...contact,
    ...(hasContacts &&
      Object.fromEntries(
        contactFields.map(({ name }) => [name, texts[contactField(name, { key })]?.trim() ?? '']),
      )),
  }));

/** The form's content as its kind is sent; `texts` are also those of rows that it doesn't show now. */
export function draftOf(
  form: ResourceForm,
  choices: Choices,
  texts: Texts,
): Omit<ResourceDraft, 'id' | 'storeId'> {
  const rows = rowsOf(form);
  const typed = Object.fromEntries(
    rows.flatMap((row) => (row.row === 'text' ? [[row.name, texts[row.name]]] : [])),
  );
  const days = rows.flatMap((row) =>
    row.row === 'day' ? [[row.name, isoOf(choices.values[row.name])]] : [],
  );
  const photos = JSON.stringify(choices.photos);
  const content = { ...typed, ...choices.values, ...Object.fromEntries(days) };
  const contractInfoDtoList = contactsOf(form, choices, texts);
  if (form.kind === 2) return { ...content, companyDoorPictures: photos, contractInfoDtoList };
  if (form.kind === 3) return { ...content, storeDoorPictures: photos, contractInfoDtoList };
  if (form.kind === 4) return { ...content, images: photos, contractInfoDtoList };
  const { amount, address, ...customer } = content;
  return {
    ...customer,
    address: packedAddress(choices.region, address ?? ''),
    customerOrderInfoDto: {
      ...choices.bought,
      specificationList: choices.bought?.specificationList ?? [],
      attachmentList: photos,
      amount,
    } satisfies Partial<OldCustomer['customerOrderInfoDto']>,
  };
}
