import type { Routes } from 'app/router/routes';
import { EditorFrame } from './EditorFrame';

/** Opens in place of the screen of a notification that doesn't say what to show. */
export default function UnknownRecord({ params: { what } }: { params: Routes['UnknownRecord'] }) {
  return <EditorFrame title={what} refusal={`没有找到该${what}，请从列表中打开`} />;
}
