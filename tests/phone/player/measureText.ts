import { textOf, type View } from './view';

interface Sign {
  sign: string;
  size: number;
  line: number;
}

function signsOf(view: View, size = 14, line?: number): Sign[] {
  const own = view.props.fontSize ?? size;
  const high = view.props.lineHeight ?? line;
  if (view.name === 'RCTRawText')
    return [...textOf(view)].map((sign) => ({ sign, size: own, line: high ?? own * 1.3 }));
  return view.children.flatMap((child) => signsOf(child, own, high));
}

const halfPoints = (length: number) => Math.ceil(length * 2) / 2;

/**
 * The room that a text takes. There is no font: Chinese signs are square and all others a little wider than half of
 * that, so a line may break elsewhere than on a phone. Whether a text fits must be looked at in the browser.
 */
export function measureText(text: View) {
  const signs = signsOf(text);
  return (room: number) => {
    let last = { width: 0, height: 0 };
    const lines = [last];
    for (const { sign, size, line } of signs) {
      const width = sign === '\n' ? 0 : sign > '\u02ff' ? size : size * 0.56;
      if (sign === '\n' || last.width + width > room + 0.01) {
        last = { width: 0, height: line };
        lines.push(last);
      }
      last.width += width;
      last.height = Math.max(last.height, line);
    }
    const shown = lines.slice(0, text.props.numberOfLines || undefined);
    return {
      width: Math.min(room, halfPoints(Math.max(...shown.map(({ width }) => width)))),
      height: halfPoints(shown.reduce((sum, { height }) => sum + height, 0)),
    };
  };
}
