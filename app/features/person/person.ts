import { personName, required, upTo } from 'app/features/config/personRules';
import { unpacked } from 'framework/core/unpacked';
import type { UploadedPhoto } from 'framework/core/upload';
import type { Rule } from 'framework/ui-kit/Form';

/** `whose` begins what the user reads: "员工" for example. */
export const nameRules = (whose = ''): Rule[] => [
  upTo(20, `${whose}姓名请输入20字以内`),
  personName(`${whose}姓名不能包含数字及特殊字符`),
];
export const idNumberRules = (whose = ''): Rule[] => [
  required(`请输入${whose}身份证号`),
  { pattern: /^\d{17}[\dxX]$/, message: `${whose}身份证号格式错误` },
];
export const addressRules: Rule[] = [upTo(50, '详细地址最大长度支持50个字符')];

/** The photo that a record holds as JSON text. */
export function photoOf(text: string | null | undefined): UploadedPhoto | undefined {
  const photo = unpacked<Partial<UploadedPhoto>>(text, {});
  return photo.url ? (photo as UploadedPhoto) : undefined;
}

/** A region in one word; a municipality, which is its own province, is named once. */
export const regionText = (...names: (string | null | undefined)[]) => [...new Set(names)].join('');
