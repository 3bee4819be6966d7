import type { Moment } from 'framework/core/day';
import type { Amount } from 'framework/core/decimal';

/** A person to talk to. */
export interface ContractInfo {
  name?: string;
  post?: string;
  /** A phone number; a craftsman or customer may have given a chat account. */
  mobile?: string;
}

/** What every channel resource carries: an outside party that brings a store customers. */
interface ResourceBase {
  id: number;
  storeId: number;
  /** The clerk who looks after it. */
  userId: number;
  /** 1: approved by the owner. */
  auditStatus: number;
  serial: { clerkName: string; images?: string };
}

interface Graded extends ResourceBase {
  /** 3 S, 0 A, 1 B, 2 C. */
  level: number;
}

/** What was agreed with somebody who brings orders; yes is 1, no is 0. */
interface Partner extends ResourceBase {
  storeCoopMode: string;
  rebate: string;
  signedProtocol: number;
  contractInfoDtoList: ContractInfo[];
}

export interface OldCustomer extends Graded {
  name: string;
  mobile: string;
  sex: number | string;
  bornDate?: Moment;
  buyDate?: Moment;
  installDate?: Moment;
  checkInDate?: Moment;
  handoverDate?: Moment;
  communityName?: string;
  houseType?: number;
  decorationStyle?: number;
  /** JSON of a `HouseAddress`. */
  address: string;
  /** The acquisition channel that the customer once came by. */
  channel?: number;
  customerOrderInfoDto?: {
    orderId?: number;
    amount?: Amount;
    specificationList?: string[];
    /** JSON of uploaded photos. */
    attachmentList?: string;
  } | null;
}

export interface DesignCompany extends Graded, Partner {
  companyName: string;
  companyFullName: string;
  /** The orders that it has in a year. */
  companySize: string;
  companyAddress: string;
  companyType: number;
  busLicenseCode?: string;
  coopPeerBrand: number;
  peerBrandName?: string;
  haveHall: number;
  haveKorloProduct: number;
  isVip: number;
  /** JSON of uploaded photos. */
  companyDoorPictures: string;
}

/** A shop of another trade. */
export interface DiffIndustry extends Graded, Partner {
  name: string;
  brand: string;
  storeAddress: string;
  avgOrderAmount: string;
  yearOrderQuantity: string;
  haveKorloProduct: number;
  /** JSON of uploaded photos. */
  storeDoorPictures: string;
}

/** A craftsman, whose photos stand in `serial`. */
export interface ThreeWork extends Partner {
  name: string;
  mobile: string;
  jobs: string;
  yearOrderQuantity: string;
}

/** The channel resources by the code of their kind, which is also that of the acquisition channel. */
export interface ResourceKinds {
  1: OldCustomer;
  2: DesignCompany;
  3: DiffIndustry;
  4: ThreeWork;
}
export type ResourceKind = keyof ResourceKinds;

export interface HouseAddress {
  provinceId?: number | string;
  cityId?: number | string;
  regionId?: number | string;
  province?: string;
  city?: string;
  region?: string;
  adCode?: string;
  longitude?: number | string;
  latitude?: number | string;
  address: string;
}

/** Somebody who may buy. */
export interface PotentialCustomer {
  id: number;
  storeId: number;
  storeName: string;
  /** The clerk who looks after the customer. */
  userId: number;
  /** 1: approved by the owner. */
  auditStatus: number;
  /** -1 given up, 0 new, 1 valid, 2 being followed, 3 has bought. */
  followStatus: number;
  serial: { clerkName: string; stopFollowReason?: string };
  name: string;
  mobile: string;
  sex: string;
  bornDate?: Moment;
  /** "A" will buy, "B" may, "C" hardly. */
  level: string;
  remark?: string;
  /** How the customer was won: 0 walked in, 1 to 4 by a resource of this kind, 5 phone, 6 in other shops, 7 media, 8 estate. */
  channel: number;
  /** JSON of {"name", "id"}: the resource, or the medium; empty for the other channels. */
  subChannel: string;
  contractInfoDto: ContractInfo | null;
  communityName?: string;
  /** JSON of a `HouseAddress`. */
  address: string;
  handoverDate?: Moment;
  checkInDate?: Moment;
  buyDate?: Moment;
  installDate?: Moment;
  houseType?: number;
  kitchenArea?: string;
  decorationStyle?: number;
  decorationProgress?: string;
  budget?: string;
  /** JSON of the goods categories wanted, each {"id", "name"}. */
  demandCategory: string;
  /** JSON of uploaded photos. */
  imagesInfoJson: string;
  createdAt: Moment;
  updatedAt: Moment;
}

/** What was talked about with a potential customer. */
export interface FollowRecord {
  followDesc: string;
  updatedBy: string;
  updatedAt: Moment;
}
