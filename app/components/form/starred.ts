import type { FieldProps } from 'framework/ui-kit/Form';

/** The label of what has to be filled in carries a star; no label is written with one. */
export const starred = (label: string, isRequired: boolean) => (isRequired ? `* ${label}` : label);

export const isRequired = (field: FieldProps | undefined) => !!field?.rules?.some((rule) => rule.required);
