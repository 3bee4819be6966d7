import { EditorFrame } from 'app/components/page/EditorFrame';
import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import type { CustomerParams } from '../routes';

const forms: RefObject<CustomerParams>[] = [];

/** Makes an order's form known to the side screens that a notification opens over it. */
export function useSideScreens(form: CustomerParams) {
  const latest = useRef(form);
  latest.current = form;
  useEffect(() => {
    forms.push(latest);
    return () => void forms.splice(forms.indexOf(latest), 1);
  }, []);
}

interface SideOfFormProps {
  title: string;
  params: CustomerParams;
  children: (form: CustomerParams) => ReactNode;
}

/** A screen that fills in a part of the order form that opened it, or that lies beneath it. */
export function SideOfForm({ title, params, children }: SideOfFormProps) {
  const [form] = useState(() => (params.onSave ? params : forms.at(-1)?.current));
  return form ? children(form) : <EditorFrame title={title} refusal="没有正在填写的订单" />;
}
