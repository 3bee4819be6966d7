/*
 * Turns a period's figures into the text cells of a table. A board lists which figures make the
 * columns and which channels make the rows of its total and detail parts; boardRows walks them,
 * reads each value by a composed key and formats it by the kind of figure.
 */
import { fixedWan, fixedYuan } from 'app/components/formatMoney';
import { decimal } from 'framework/core/decimal';
import type { BoardChannel, BoardFigure, BoardFigures } from './boardService';

type Row = readonly [label: string, channel: BoardChannel | undefined];

interface Board {
  figures: readonly BoardFigure[];
  total: readonly Row[];
  detail: readonly Row[];
}

const channels: readonly Row[] = [
  ['小区', 'community'],
  ['家装/设计师', 'designCompany'],
  ['异业', 'diffIndustry'],
  ['老客户', 'oldCustomer'],
  ['三工', 'threeWork'],
  ['第三方媒体', 'thirdPartyMedia'],
  ['电销', 'telephoneMarketing'],
  ['终端拦截', 'terminalIntercept'],
];

export const leadBoard: Board = {
  figures: ['Total', 'Ratio'],
  total: [
    ['总线索数', undefined],
    ['自然进店数', 'naturally'],
    ['主动引流数', 'active'],
  ],
  detail: channels,
};

export const salesBoard: Board = {
  figures: ['Amount', 'Count', 'Avg', 'Ratio'],
  total: [
    ['总销售额', undefined],
    ['主动营销', 'active'],
    ['自然进店', 'naturally'],
  ],
  detail: [...channels, ['其他', 'other']],
};

const texts: Record<BoardFigure, (value: unknown) => string> = {
  Total: String,
  Amount: fixedWan,
  Count: String,
  Avg: fixedYuan,
  Ratio: (value) => `${value}%`,
};

/**
 * Joins channel and figure into a key: 'active' and 'Ratio' read activeRatio, while 'Total'
 * without a channel reads total.
 */
function figureOf(record: BoardFigures, channel: BoardChannel | undefined, figure: BoardFigure) {
  return channel ? record[`${channel}${figure}`] : record[figure.toLowerCase() as Uncapitalize<BoardFigure>];
}

/** A table's cells, row by row; a dash stands for none. */
export function boardRows({ figures, ...board }: Board, part: 'total' | 'detail', record: BoardFigures) {
  return board[part].map(([label, channel]) => {
    const cells = figures.map((figure) => {
      // All there is has no share of its own.
      const isWhole = !channel && figure === 'Ratio';
      // The whole's share is tested by the board's first figure, Total or Amount: with a total of
      // 40 the cell is 100%, with 0 a dash. The quantity must therefore stay first in figures.
      const value = figureOf(record, channel, isWhole ? (figures[0] ?? figure) : figure);
      if (decimal(value).eq(0)) return '--';
      return isWhole ? '100%' : texts[figure](value);
    });
    return [label, ...cells];
  });
}
