/*
 * Gathers the glyphs into one table, from which a name leads to the path data to draw. Each icon
 * is imported from its own module, so the rest of the family need not be loaded. While this module
 * loads, `glyph` reduces every imported definition to a `Glyph`; the drawn icons have that shape
 * already and are spread in as they are. They stand first, so an entry further down with the same
 * name would replace a drawn one. Several names may share an icon, as `antright` and
 * `antkeluoic_xiayiji` do. The table goes out twice: as a type of its known names, and as a lookup
 * for any string.
 */
import AppstoreOutlined from '@ant-design/icons-svg/es/asn/AppstoreOutlined';
import AreaChartOutlined from '@ant-design/icons-svg/es/asn/AreaChartOutlined';
import BarChartOutlined from '@ant-design/icons-svg/es/asn/BarChartOutlined';
import BorderOutlined from '@ant-design/icons-svg/es/asn/BorderOutlined';
import CalendarOutlined from '@ant-design/icons-svg/es/asn/CalendarOutlined';
import CameraOutlined from '@ant-design/icons-svg/es/asn/CameraOutlined';
import CaretDownFilled from '@ant-design/icons-svg/es/asn/CaretDownFilled';
import CaretUpFilled from '@ant-design/icons-svg/es/asn/CaretUpFilled';
import CheckCircleFilled from '@ant-design/icons-svg/es/asn/CheckCircleFilled';
import CheckOutlined from '@ant-design/icons-svg/es/asn/CheckOutlined';
import CheckSquareFilled from '@ant-design/icons-svg/es/asn/CheckSquareFilled';
import CloseCircleFilled from '@ant-design/icons-svg/es/asn/CloseCircleFilled';
import CloseOutlined from '@ant-design/icons-svg/es/asn/CloseOutlined';
import CrownOutlined from '@ant-design/icons-svg/es/asn/CrownOutlined';
import DeleteOutlined from '@ant-design/icons-svg/es/asn/DeleteOutlined';
import DownOutlined from '@ant-design/icons-svg/es/asn/DownOutlined';
import EditOutlined from '@ant-design/icons-svg/es/asn/EditOutlined';
import EnvironmentOutlined from '@ant-design/icons-svg/es/asn/EnvironmentOutlined';
import FilterOutlined from '@ant-design/icons-svg/es/asn/FilterOutlined';
import FolderOutlined from '@ant-design/icons-svg/es/asn/FolderOutlined';
import IdcardOutlined from '@ant-design/icons-svg/es/asn/IdcardOutlined';
import InfoCircleOutlined from '@ant-design/icons-svg/es/asn/InfoCircleOutlined';
import LeftOutlined from '@ant-design/icons-svg/es/asn/LeftOutlined';
import LineChartOutlined from '@ant-design/icons-svg/es/asn/LineChartOutlined';
import LockOutlined from '@ant-design/icons-svg/es/asn/LockOutlined';
import MessageOutlined from '@ant-design/icons-svg/es/asn/MessageOutlined';
import MinusOutlined from '@ant-design/icons-svg/es/asn/MinusOutlined';
import PhoneOutlined from '@ant-design/icons-svg/es/asn/PhoneOutlined';
import PictureOutlined from '@ant-design/icons-svg/es/asn/PictureOutlined';
import PieChartOutlined from '@ant-design/icons-svg/es/asn/PieChartOutlined';
import PlusCircleOutlined from '@ant-design/icons-svg/es/asn/PlusCircleOutlined';
import PlusOutlined from '@ant-design/icons-svg/es/asn/PlusOutlined';
import RightOutlined from '@ant-design/icons-svg/es/asn/RightOutlined';
import SaveOutlined from '@ant-design/icons-svg/es/asn/SaveOutlined';
import SearchOutlined from '@ant-design/icons-svg/es/asn/SearchOutlined';
import ShopOutlined from '@ant-design/icons-svg/es/asn/ShopOutlined';
import ShoppingCartOutlined from '@ant-design/icons-svg/es/asn/ShoppingCartOutlined';
import StarFilled from '@ant-design/icons-svg/es/asn/StarFilled';
import StarOutlined from '@ant-design/icons-svg/es/asn/StarOutlined';
import SwapOutlined from '@ant-design/icons-svg/es/asn/SwapOutlined';
import SyncOutlined from '@ant-design/icons-svg/es/asn/SyncOutlined';
import UndoOutlined from '@ant-design/icons-svg/es/asn/UndoOutlined';
import UnlockOutlined from '@ant-design/icons-svg/es/asn/UnlockOutlined';
import UploadOutlined from '@ant-design/icons-svg/es/asn/UploadOutlined';
import UpOutlined from '@ant-design/icons-svg/es/asn/UpOutlined';
import UserOutlined from '@ant-design/icons-svg/es/asn/UserOutlined';
import type { IconDefinition } from '@ant-design/icons-svg/es/types';
import { drawnIcons } from './drawnIcons';

/**
 * All numbers in a glyph, stroke widths too, are in units of its `viewBox`: a stroke of 72 in a
 * box 896 wide is about a twelfth of the width. The box need not be square, as the drawn carets
 * with 832 by 512 show. In SVG a later path covers an earlier one, so the order of `paths` is part
 * of the picture. A path without `fill` names no colour of its own.
 */
export interface Glyph {
  /** "0 0 1024 1024" when missing. */
  viewBox?: string;
  /** A path is filled, or drawn as a line when it has a `stroke` width. */
  paths: { d: string; fill?: string; stroke?: number }[];
}

/**
 * Reads the definition's tree: the root is the svg element with its `viewBox`, its children are
 * the shapes. Only direct children are looked at and only their `d` is kept, so a path nested in a
 * group would be lost, and so would a colour set on a path.
 */
const glyph = ({ icon }: IconDefinition): Glyph => {
  // A two-tone definition holds a function that wants two colours before it gives a tree. The
  // check also narrows the type, without which `icon.attrs` below wouldn't compile. As the table
  // is built on loading, such an icon fails at once and not when it is first drawn.
  if (typeof icon === 'function') throw new Error('A two-tone icon has no single glyph');
  // A child without `d` becomes an empty list, which `flatMap` drops: one path and one such child
  // give a single entry. A root without children gives a glyph with no paths.
  return {
    viewBox: icon.attrs.viewBox,
    paths: (icon.children ?? []).flatMap(({ attrs }) => (attrs.d ? [{ d: attrs.d }] : [])),
  };
};

/** The glyphs of `Svg` by name: one family, outlined, with filled ones for what is chosen. */
const table = {
  ...drawnIcons,

  // Headers, tabs and moving about
  back: glyph(LeftOutlined),
  close: glyph(CloseOutlined),
  antkeluoic_guanbi: glyph(CloseOutlined),
  antkeluoic_xiayiji: glyph(RightOutlined),
  'anticon-right': glyph(RightOutlined),
  antright: glyph(RightOutlined),
  antkeluoic_xiala: glyph(DownOutlined),
  antdown: glyph(DownOutlined),
  antup: glyph(UpOutlined),
  antcaretdown: glyph(CaretDownFilled),
  antcaretup: glyph(CaretUpFilled),
  antswap: glyph(SwapOutlined),
  antsync: glyph(SyncOutlined),
  reset: glyph(UndoOutlined),
  antkorloMWork: glyph(AppstoreOutlined),
  antkorloMData: glyph(PieChartOutlined),
  antkorloMMessage: glyph(MessageOutlined),
  antpersonInfo: glyph(UserOutlined),

  // What a press does
  antplus: glyph(PlusOutlined),
  antplusCircleO: glyph(PlusCircleOutlined),
  antminus: glyph(MinusOutlined),
  antkeluoic_bianji: glyph(EditOutlined),
  korlo_edit: glyph(EditOutlined),
  antkeluoic_shanchu: glyph(DeleteOutlined),
  antdelete: glyph(DeleteOutlined),
  antkeluoic_sousuo: glyph(SearchOutlined),
  korlo_shaixuan1: glyph(FilterOutlined),
  antkeluoic_qingqiu: glyph(UploadOutlined),
  antcamera: glyph(CameraOutlined),
  antcameraO: glyph(CameraOutlined),
  antphone: glyph(PhoneOutlined),
  korlo_info: glyph(InfoCircleOutlined),
  save: glyph(SaveOutlined),
  check: glyph(CheckOutlined),

  // Chosen or not
  antcheckCircle: glyph(CheckCircleFilled),
  antkeluoic_duoxuanFill: glyph(CheckCircleFilled),
  antcloseCircle: glyph(CloseCircleFilled),
  checkbox_checked: glyph(CheckSquareFilled),
  checkbox_unchecked: glyph(BorderOutlined),
  antkeluoic_xingji: glyph(StarOutlined),
  antkeluoic_xingjiFill: glyph(StarFilled),

  // Things and people
  antkeluoic_dianpu: glyph(ShopOutlined),
  korlo_store: glyph(ShopOutlined),
  korlo_shopcar: glyph(ShoppingCartOutlined),
  antkeluoic_dizhi: glyph(EnvironmentOutlined),
  antkeluoic_dianyuan: glyph(UserOutlined),
  antkeluoic_dianchang: glyph(CrownOutlined),
  antidCard: glyph(IdcardOutlined),
  antkorloMLock: glyph(LockOutlined),
  antkorloMUnlock: glyph(UnlockOutlined),
  folder: glyph(FolderOutlined),
  picture: glyph(PictureOutlined),
  antriqiqujian: glyph(CalendarOutlined),
  antareachart: glyph(AreaChartOutlined),
  antbarschart: glyph(BarChartOutlined),
  antlineChart: glyph(LineChartOutlined),
} satisfies Record<string, Glyph>;

/**
 * Works because the table is checked with `satisfies`: a `Record<string, Glyph>` annotation would
 * widen the keys to plain `string`, and a misspelt name would pass. The drawn names, such as
 * `noPicture`, are included through the spread.
 */
export type GlyphName = keyof typeof table;

/**
 * The same object under a wider type, for names that are known only at run time. The `undefined`
 * in it makes the caller deal with a name that has no glyph.
 */
export const icons: Record<string, Glyph | undefined> = table;
