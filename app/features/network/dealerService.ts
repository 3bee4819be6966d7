import { agent } from 'framework/core/agent';
import type { Moment } from 'framework/core/day';
import { bodyOf, listed, type Page, type PageQuery } from 'framework/core/request';

const DEALERS = '/api/dealer_admin';

type Code = number | string | null;

/** What a sub-dealer and an account of the dealer's own are listed with. */
interface DealerRow {
  id: number;
  companyName: string;
  /** The dealer's code in the back office. */
  outId?: string;
  categoryNames?: string;
  expectDate?: Moment;
  /** -17: no longer active. */
  status: number;
}

export interface SubDealer extends DealerRow {
  mgtChannelName?: string;
  parentDealerName?: string;
}

export interface DealerAccount extends DealerRow {
  /** The account that it belongs to; the main account has none. */
  pcompanyId?: number | null;
  legalRepresentative?: string;
  legalRepresentativeContact?: string;
}

export interface SubDealerQuery {
  /** Always sent, and empty. */
  status: string;
  nameFuzzy?: string;
  mtgChannel?: string;
  createStartAt?: string;
  createEndAt?: string;
}

/** Everything that is on file about a dealer. Coded members are values of the dealer dictionaries. */
export interface DealerFile {
  companyName?: string;
  outId?: string;
  parentDealerName?: string;
  parentOrgName?: string;
  mgtChannelName?: string;
  samplingSetQuantity?: number;
  coopType?: Code;
  settlementAccount?: string;
  settlementAccountName?: string;

  categoryNames?: string;
  isUnderlingIncluded?: boolean | number;
  categoryInfo?: { category?: { categoryId: number; categoryName: string }[] | null } | null;
  businessAreaList: BusinessArea[];
  /** Who answers for a category, by its id. */
  businessTypeToContact?: Record<string, { name?: string; mobile?: string }> | null;

  unifiedSocialCreditCode?: string;
  legalRepresentative?: string;
  legalRepresentativeContact?: string;
  province?: string;
  city?: string;
  region?: string;
  address?: string;
  registerTime?: Moment;
  officerName?: string;
  /** Only one of the two is filled in. */
  officeContact?: string;
  officerContact?: string;
  officeProvince?: string;
  officeCity?: string;
  officeRegion?: string;
  officeAddress?: string;
  dailyContactName?: string;
  dailyContactMobile?: string;
  afterSalePerson?: string;
  afterSalePersonContact?: string;
  /** JSON text: photos by `licenseAttaches` and `legalRepresentativeAttaches`. */
  companyAttaches?: string | null;

  dealerName?: string;
  /** 1 male */
  dealerSex?: Code;
  dealerBirthday?: Moment;
  dealerNativeProvince?: string;
  dealerNativeCity?: string;
  dealerLiveProvince?: string;
  dealerLiveCity?: string;
  dealerLiveRegion?: string;
  dealerLiveAddress?: string;
  dealerContact?: string;
  dealerPolitical?: Code;
  dealerMarriage?: Code;
  dealerEducation?: Code;
  dealerHousehold?: Code;

  taxpayerCode?: string;
  invoiceBank?: string;
  invoicePoint?: string;
  invoiceAccount?: string;
  /** 1: special VAT invoices */
  invoiceType?: Code;
  invoiceReceiver?: string;
  invoiceReceiverContact?: string;
  invoiceProvince?: string;
  invoiceCity?: string;
  invoiceRegion?: string;
  invoiceReceiveAddress?: string;
  /** JSON text: photos by `bankAttaches`, `invoiceAttaches`, `taxAttaches` and `certificateAttaches`. */
  businessAttaches?: string | null;

  ownershipStructure?: Code;
  korloFixedAmount?: Code;
  korloTeamSize?: Code;
  korloAmount?: Code;
  korloSelfSupportStoreNumbers?: number;
  korloSelfSupportStoreDesc?: string;
  korloChainStoreNumbers?: number;
  korloChainStoreDesc?: string;
  othersFixedAmount?: Code;
  othersTeamSize?: Code;
  othersAmount?: Code;
  othersSelfSupportStoreNumbers?: number;
  othersSelfSupportStoreDesc?: string;
  othersChainStoreNumbers?: number;
  othersChainStoreDesc?: string;

  experienceList: DealerExperience[];
  addressInfos: ReceivingAddress[];
  annualLog: AnnualReview[];
}

export interface BusinessArea {
  businessCategoryId: number;
  businessProvince: string;
  businessCity?: string;
  businessRegion?: string;
  businessStreet?: string;
}

interface DealerExperience {
  experienceStartAt?: Moment;
  experienceEndAt?: Moment;
  operationSize?: Code;
  socialRelations?: Code;
  operationProject?: Code;
  operationSituation?: string;
}

interface ReceivingAddress {
  id: number;
  contactName?: string;
  contactMobile?: string;
  province?: string;
  city?: string;
  region?: string;
  detail?: string;
}

export interface AnnualReview {
  verificationYear: number;
  verificationStatus: number | null;
  companyName?: string;
  createdAt?: Moment;
}

export const getSubDealerList = (query: SubDealerQuery & PageQuery) =>
  listed(bodyOf<Page<SubDealer>>(agent.get(`${DEALERS}/dealer/sub/paging`).query(query)));

export const getAccountList = (query: PageQuery) =>
  listed(bodyOf<Page<DealerAccount>>(agent.get(`${DEALERS}/account/paging`).query(query)));

/** The file of a sub-dealer or of an account. */
export async function getDealerFile(id: number | string): Promise<DealerFile> {
  const file = await bodyOf<Partial<DealerFile> | null>(agent.get(`${DEALERS}/dealer/detail`).query({ id }));
  return {
    ...file,
    businessAreaList: file?.businessAreaList ?? [],
    experienceList: file?.experienceList ?? [],
    addressInfos: file?.addressInfos ?? [],
    annualLog: file?.annualLog ?? [],
  };
}
