import type { Routes } from 'app/router/routes';
import { EditorFrame } from './EditorFrame';

export default function UnknownRecord({ params: { what, why } }: { params: Routes['UnknownRecord'] }) {
  return <EditorFrame title={what} refusal={why} />;
}
